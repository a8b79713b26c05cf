import { cardService } from './cardService';
import { crashReporter } from './crashReporter';
import { fraudDetection } from './fraudDetection';
import { linkService } from './linkService';
import { pushMarketing } from './pushMarketing';
import { told } from './told';

test.each<[string, () => void]>([
  ['linkService', () => linkService.logEvent('PURCHASE')],
  ['linkService', linkService.logout],
  ['pushMarketing', () => pushMarketing.registerUserId('ana@example.com')],
  ['fraudDetection', fraudDetection.unsetUserId],
  ['cardService', () => cardService.configure({} as never)],
  ['crashReporter', () => crashReporter.leaveBreadcrumb('Logout')],
])('when the service %s fails, whoever tells it something goes on', async (service, tell) => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  told[service] = Object.freeze([]) as never; // nothing can be added to it
  expect(tell).not.toThrow();
  await Promise.resolve();
  expect(report).toHaveBeenCalledTimes(service === 'crashReporter' ? 0 : 1);
  delete told[service];
  report.mockRestore();
});
