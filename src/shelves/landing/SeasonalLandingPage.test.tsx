/*
 * Opens landing pages in the whole app and checks the two ways in which loading can fail. A page
 * that is gone gets a message and no retry, while one that met a server that was down can be tried
 * again and then shows its shelves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService } from '../../navigation/NavigationService';
import { QUERIES } from '../../net/QUERIES';
import { queryClient } from '../../net/queryClient';
import { store } from '../../state/store';
import { getGroceryStore } from '../../stores/groceryStoreSelectors';

test('a page that is gone says so, and offers no second try', async () => {
  await openApp('ana@example.com');
  const page = { landingPageSlug: 'spring', landingPageType: 'seasonal' };
  act(() => NavigationService.push('SeasonalLandingPage', page));
  await pass(2);
  expect(screen.getByText('This page is no longer available.')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a page that cannot be loaded offers to try again; then it has products, kept for this store alone', async () => {
  const world = await openApp('ana@example.com');
  world.isDown = true;
  const page = { landingPageSlug: 'summer', landingPageType: 'seasonal' };
  act(() => NavigationService.push('SeasonalLandingPage', page));
  await pass(1);
  // The server must be back before the press, or the second try would fail as well.
  world.isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await pass(2);

  expect(screen.getByText('Long days, easy meals')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Shop summer')).toBeNull();
  // The label has to start with "Lemonade." and hold a dollar sign further on.
  expect(screen.getAllByLabelText(/^Lemonade\..*\$/)).not.toEqual([]);
  const [kept] = queryClient.getQueriesData({ queryKey: [QUERIES.SEASONAL_LANDING_PAGE] });
  const { store_location_id } = getGroceryStore(store.getState());
  // `kept[0]` is the query's key. `arrayContaining` ignores order and further parts, so the test
  // asks just that slug and store are in it.
  expect(kept![0]).toEqual(expect.arrayContaining(['summer', store_location_id]));
});
