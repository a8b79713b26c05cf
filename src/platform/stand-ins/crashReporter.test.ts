import { TEXT } from '../../text/TEXT';
import { crashReporter } from './crashReporter';
import { told } from './told';

const printed = jest.spyOn(console, 'error').mockImplementation(NOOP);
const everythingSaid = () => JSON.stringify([told.crashReporter, printed.mock.calls], withErrors);
const withErrors = (_: string, value: unknown) => (value instanceof Error ? value.stack : value);

test('whatever is handed over, no report and no step holds what only the customer may know', () => {
  const order = { store_id: 4, token: 'SECRET', note: 'SECRET', address: { street1: 'SECRET' } };
  crashReporter.notify(new Error('Order lost'), { order });
  crashReporter.notify({ status: 422, body: { code: 'SECRET' } });
  try {
    JSON.parse('SECRET');
  } catch (error) {
    crashReporter.notify(error);
  }
  crashReporter.leaveBreadcrumb('Change Store', order);
  crashReporter.leaveBreadcrumb('Touchable.onPress', { accessibilityLabel: 'Leave it to SECRET' });
  crashReporter.leaveBreadcrumb('Touchable.onPress', { accessibilityLabel: TEXT.ADD_TO_CART });

  const said = everythingSaid();
  for (const known of ['Order lost', '"store_id":4', 'Status 422', TEXT.ADD_TO_CART])
    expect(said).toContain(known);
  expect(said).not.toContain('SECRET');
});
