/*
 * Presses a banner whose category is slow to arrive, does something else meanwhile, and counts the
 * search screens in the navigation state at the end.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService, navigatorRef } from '../../navigation/NavigationService';

const banner = {
  type: 'hero_image',
  name: 'Dairy days',
  holds: 'items' as const,
  items: [{ tag_line: 'Dairy days', image_url: 'https://pictures.test/a.png' }],
  metadata: { design_type: 'home_page', link_type: 'category', link_text: 'Go', category_id: 12 },
};
const pressBanner = () => fireEvent.press(screen.getByText('Go'));

test.each([
  ['a second press opens one search', pressBanner, 1],
  ['leaving opens none', () => act(() => NavigationService.navigate('Deals')), 0],
])('while the category of a banner is looked up, %s', async (_, meanwhile, searches) => {
  const world = await openApp('dee@example.com', { store_fronts: { 1: { home: [banner] } } });
  // The answer must still be under way when `meanwhile` runs and be in before the count, or
  // neither case would show anything.
  world.faults.push({ match: 'CATEGORIES', delay_ms: 4000 });
  pressBanner();
  await pass(2);
  meanwhile();
  await pass(4);
  // `match` gives null when nothing is found, hence the empty array for the case that expects 0.
  const open = JSON.stringify(navigatorRef.getRootState()).match(/"name":"SearchScreen"/g) ?? [];
  expect(open).toHaveLength(searches);
});
