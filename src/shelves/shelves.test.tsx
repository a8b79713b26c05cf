/*
 * Draws shelves singly, in a row and in a page's list, and checks where "View all" leads, which
 * shelves are left out, when views are reported and when the dot of new deals shows. Both ways to
 * navigate end in one mock, and analytics are collected in a list that the tests compare whole, so
 * one event too many fails as well. Mock calls, analytics and device storage outlive a test and
 * are therefore emptied before the next one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { showScreen } from '../../test/showScreen';
import { pass } from '../../test/time';
import { readShelves } from '../catalog/normalizeShelves';
import type { ShelfMetadata, ShelfRecord } from '../catalog/ShelfRecord';
import { Page } from '../components/page/Page';
import { NavigationService } from '../navigation/NavigationService';
import { deviceStorage } from '../platform/deviceStorage';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { told } from '../platform/stand-ins/told';
import { normalizeProduct } from '../products/normalizeProduct';
import { SHELF_STORAGE_KEY } from './parts/shelfStorageService';
import { PebwinShelf } from './PebwinShelf';
import { ShelvesList } from './ShelvesList';

const milk = normalizeProduct({ product_id: 1, name: 'Milk', product_type: 'normal' });
const shelf = (type: string, metadata?: ShelfMetadata): ShelfRecord => ({
  type,
  name: 'Dairy',
  items: [milk],
  metadata,
});
const opened = jest.fn();
jest.spyOn(NavigationService, 'push').mockImplementation(opened);
jest.spyOn(NavigationService, 'navigate').mockImplementation(opened);
// `mockClear` forgets the calls but keeps the implementation, so navigation stays replaced.
// Storage has to go too: a date of last viewing left by one test would hide the dot in another.
beforeEach(async () => {
  opened.mockClear();
  told.analytics = [];
  await deviceStorage.clear();
});

/**
 * Matches only the fields that matter to a row; whatever else the query holds does not fail it.
 */
const query = (part: object) => ({ query: expect.objectContaining(part) });
const deals = { category_name: 'Dairy', active_deals: true };
// After the shelf, a row lists the arguments of the expected navigation call. For instance,
// `category_savings` with id 12 must open `DealsCategoryScreen` with the name of the shelf,
// `active_deals: true` and `category_id: 12`.
test.each<[ShelfRecord, ...unknown[]]>([
  [shelf('on sale'), 'Deals', { screen: 'Deals' }],
  [shelf('buy again'), 'MyItemsScreen', { initialTab: 'Buy Again' }],
  [shelf('category', { category_id: 12 }), 'SearchScreen', query({ category_id: 12 })],
  [
    shelf('category_savings', { category_id: 12 }),
    'DealsCategoryScreen',
    query({ ...deals, category_id: 12 }),
  ],
  [shelf('new_deals_this_week'), 'DealsCategoryScreen', query({ ...deals, new_deals: true })],
])('both "View all" lead where the type of the shelf says (%#)', async (record, ...route) => {
  await showScreen(<PebwinShelf shelf={record} />);
  // The label occurs twice on a shelf, and both buttons are pressed: hence two equal routes and
  // two equal events below.
  for (const button of screen.getAllByLabelText('View all')) fireEvent.press(button);
  await pass(1);
  expect(opened.mock.calls).toEqual([route, route]);
  const scope = expect.objectContaining({ shelf_name: 'Dairy', source: 'Shelf' });
  const event = ['track', 'Shelf View All Clicked', scope];
  expect(told.analytics).toEqual([event, event]);
});

// The counterpart of the `category` row above: without a `category_id` in its metadata there is no
// "View all".
test.each(['category', 'buy_again_savings'])(
  'a plain "%s" shelf has no "View all"',
  async (type) => {
    await showScreen(<PebwinShelf shelf={shelf(type)} />);
    // Shows that the shelf was drawn at all; otherwise the missing button would prove nothing.
    expect(screen.getByRole('heading', { name: 'Dairy products' })).toBeOnTheScreen();
    expect(screen.queryByLabelText('View all')).toBeNull();
  },
);

test('a shelf that is unknown, empty or broken is left out, and the others stay', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(NOOP);
  const notify = jest.spyOn(crashReporter, 'notify').mockImplementation(NOOP);
  // Six shelves, of which two can be drawn. `Gap` shows that a null among the items costs only
  // that item when the records pass through `readShelves`, whereas a null category inside the sole
  // item costs the whole shelf.
  const records = [
    shelf('hero banner image'),
    { ...shelf('product'), items: [] },
    { ...shelf('product'), items: [{ key: 1 }] },
    { ...shelf('product'), name: 'Good' },
    ...readShelves([
      { ...shelf('product'), name: 'Gap', items: [null, milk] },
      { ...shelf('product'), items: [{ name: 'Milk', categories: [null] }] },
    ]),
  ];
  await showScreen(records.map((record, index) => <PebwinShelf key={index} shelf={record} />));
  expect(screen.getAllByRole('heading').map(({ children }) => children)).toEqual([
    ['Good'],
    ['Gap'],
  ]);
  // Four shelves are missing but there are two reports, so being left out does not by itself mean
  // being reported.
  expect(notify).toHaveBeenCalledTimes(2);
});

test('a broken shelf is back with the next answer', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(NOOP);
  jest.spyOn(crashReporter, 'notify').mockImplementationOnce(NOOP);
  // Filled with the state setter when `Renewed` is drawn, so that the test can hand over a new
  // record from outside.
  let renew: (record: ShelfRecord) => void = NOOP;
  function Renewed() {
    // An item with nothing but a key breaks the shelf. The cast widens the type of the state,
    // which must take both this record and the sound one later.
    const [record, setRecord] = useState({ ...shelf('product'), items: [{ key: 1 }] as unknown[] });
    renew = setRecord;
    return <PebwinShelf shelf={record} />;
  }
  await showScreen(<Renewed />);
  expect(screen.queryByRole('heading')).toBeNull();
  // The shelf keeps its place in the tree and has no key, so React keeps the same instance.
  // Recovery has to come from the new record, not from a fresh mount.
  act(() => renew(shelf('product')));
  expect(screen.getByRole('heading', { name: 'Dairy products' })).toBeOnTheScreen();
});

test('products are reported only once their shelf has been seen', async () => {
  // Equal on purpose: only the index tells the two apart in the events.
  const shelves = [shelf('product'), shelf('product')];
  await showScreen(
    <Page>
      <ShelvesList shelves={shelves} />
    </Page>,
  );
  // Parents come before their children in this result, so the first list is that of the page and
  // the others are the rows of products.
  const [page, ...rows] = screen.UNSAFE_getAllByType(FlatList);
  // Without a real layout no list finds out by itself what is visible, so its callback is called
  // by hand.
  const see = (list: typeof page, item: unknown, index: number) => {
    const viewableItems = [{ item, index, key: `key${index}`, isViewable: true }];
    act(() => void list!.props.onViewableItemsChanged({ viewableItems }));
  };
  // Both rows say that their milk is visible, but neither shelf has been seen yet, so nothing may
  // be reported.
  for (const row of rows) see(row, milk, 0);
  expect(told.analytics).toEqual([]);

  // Only the second shelf comes into view. Its milk, held back until now, follows the event of the
  // shelf, while the milk of the shelf at index 0 stays unreported.
  see(page, shelves[1], 1);
  const place = { shelf_index: 1, shelf_location: 'search', shelf_name: 'Dairy' };
  expect(told.analytics).toEqual([
    ['track', 'Shelf Viewed', expect.objectContaining(place)],
    ['track', 'Shelf Product Viewed', expect.objectContaining({ ...place, product_id: 1 })],
  ]);
});

describe('the dot of new deals', () => {
  const hasDot = () => screen.queryByTestId('tab-indicator') !== null;
  const show = (date: string) =>
    showScreen(<PebwinShelf shelf={shelf('new_deals_this_week', { date })} />);
  // Noon on 10 March 2027, local time, as months count from 0. It runs after the outer
  // `beforeEach`, so storage is already empty.
  beforeEach(() => jest.setSystemTime(new Date(2027, 2, 10, 12)));

  // A date that has come shows the dot unless the last look was on or after it: 9 March at 23:00
  // is too early, 10 March at 01:00 is enough. A date still ahead shows none. With an unreadable
  // date, one look, however old, is enough to hide it.
  test.each([
    ['2027-03-10', undefined, true],
    ['2027-03-10', new Date(2027, 2, 9, 23), true],
    ['2027-03-10', new Date(2027, 2, 10, 1), false],
    ['2027-03-11', undefined, false],
    ['soon', undefined, true],
    ['soon', new Date(2020, 0, 1), false],
  ])('of %s, last seen %s: %s', async (date, new_deals_this_week, isShown) => {
    // `JSON.stringify` drops an undefined date, which gives the case of never having looked, and
    // writes the others as ISO strings.
    const stored = JSON.stringify({ lastViewedDates: { new_deals_this_week } });
    await deviceStorage.setItem(SHELF_STORAGE_KEY, stored);
    await show(date);
    expect(hasDot()).toBe(isShown);
  });

  test('goes with the press of a card, and stays away', async () => {
    await show('2027-03-10');
    fireEvent.press(screen.getByLabelText(/^Milk/));
    await pass(1);
    expect(hasDot()).toBe(false);
    // Drawn anew with the same date, the shelf must still know of the press, so the memory cannot
    // live in the first drawing alone.
    await show('2027-03-10');
    expect(hasDot()).toBe(false);
  });
});
