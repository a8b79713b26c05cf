import { crashReporter } from '../platform/stand-ins/crashReporter';
import { getAddressParts } from './getAddressParts';

const report = jest.spyOn(crashReporter, 'notify').mockImplementation(NOOP);

test.each([
  ['800 Lamar Blvd, Suite 4, Austin TX, 78703', '800 Lamar Blvd, Suite 4', 'Austin', 'TX', '78703'],
  ['5 Oak Ave, San Marcos TX, 78666', '5 Oak Ave', 'San Marcos', 'TX', '78666'],
  ['5 Oak Ave, Austin tx, 78702', '5 Oak Ave', '', '', '78702'],
  ['Austin TX, 78702', '', 'Austin', 'TX', '78702'],
  ['Austin TX', '', 'Austin', 'TX', ''],
  ['', '', '', '', ''],
  [undefined, '', '', '', ''],
])('%p', (address, street1, city, state, zip_code) => {
  report.mockClear();
  expect(getAddressParts(address)).toEqual({ street1, city, state, zip_code });
  const isUnreadable = Boolean(address) && !state;
  expect(report).toHaveBeenCalledTimes(isUnreadable ? 1 : 0);
});
