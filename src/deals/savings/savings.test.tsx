import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService } from '../../navigation/NavigationService';
import { QUERIES } from '../../net/QUERIES';
import { queryClient } from '../../net/queryClient';
import { told } from '../../platform/stand-ins/told';
import { formatSavingsHistory, type ServerSavings } from './formatSavingsHistory';

const [HOUR, DAY] = [3600, 86400];
test.each([
  [undefined, '0 HRS HOURS'],
  [1e4 * HOUR - 1, '9,999 HRS HOURS'],
  [1e4 * HOUR, '416 DAYS DAYS'],
  [1e4 * DAY, '1,428 WEEKS WEEKS'],
  [7e4 * DAY, '2,333 MONTHS MONTHS'],
  [30e4 * DAY, '821 YEARS YEARS'],
  [365.25e4 * DAY, '10K YEARS YEARS'],
])('%s seconds read "%s"', (total_time_savings, text) => {
  const history = formatSavingsHistory({ total_cost_savings: 0, total_time_savings });
  expect(Object.values(history.formattedTimeSavings).join(' ')).toBe(text);
});

test('an answer without an amount is a failure, not $0', () => {
  expect(() => formatSavingsHistory({} as ServerSavings)).toThrow();
});

const openSummary = async () => {
  act(() => NavigationService.navigate('SavingsSummary'));
  await pass(1);
};
const views = () => told.analytics!.filter(([, name]) => name === 'Lifetime Savings Page Viewed');

test('the summary shows cents where they mean something, and reports whole dollars', async () => {
  await openApp('ana@example.com');
  await openSummary();
  for (const [total_cost_savings, text, total_dollars_saved] of [
    [0, '$0', 0],
    [5, '$5.00', 5],
    [1200, '$1,200', 1200],
    [99_999.99, '$99,999.99', 99_999],
    [150_900.5, '$150K', 150_900],
  ] as const) {
    const history = formatSavingsHistory({ total_cost_savings, total_time_savings: 2.9 * HOUR });
    queryClient.setQueryData([QUERIES.SAVINGS_HISTORY], history);
    await pass(1);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(views().at(-1)![2]).toMatchObject({ total_dollars_saved, total_time_saved: 2 });
  }
});

test('a summary that cannot be loaded offers to try again, stays while it is read anew, and can be closed', async () => {
  const world = await openApp('ana@example.com');
  world.isDown = true;
  await openSummary();
  world.isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  expect(screen.getByText('Hi Ana')).toBeOnTheScreen();

  world.faults.push({ match: 'SAVINGS_HISTORY', delay_ms: 3000 });
  void queryClient.invalidateQueries({ queryKey: [QUERIES.SAVINGS_HISTORY] }); // as after a return
  await pass(1);
  expect(screen.getByText('Hi Ana')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('close savings summary'));
  await pass(1);
  expect(NavigationService.getCurrentRouteName()).toBe('Home');
});
