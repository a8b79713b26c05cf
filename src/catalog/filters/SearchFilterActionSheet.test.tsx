import { act, fireEvent, screen } from '@testing-library/react-native';
import { asCustomer } from '../../../test/asCustomer';
import { countNamed } from '../../../test/countNamed';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { told } from '../../platform/stand-ins/told';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { searchSheets } from '../routes';

const VIEW_MILKS = `View ${countNamed(/milk/i)} items`;

let world: Awaited<ReturnType<typeof asCustomer>>;
const below = { setQuery: jest.fn(), goBack: jest.fn() };
const Nothing = () => null;

async function open(fields: Partial<SearchQuery>, prevCategory?: string) {
  jest.clearAllMocks();
  told.analytics = [];
  world = await asCustomer('ana@example.com');
  await showScreens({ SearchScreen: () => Nothing, ...searchSheets });
  const query = queryBuilder(fields).value();
  act(() => NavigationService.push('SearchFilterActionSheet', { ...below, query, prevCategory }));
  await wait(500);
}
async function press(name: string | RegExp, ms = 500) {
  fireEvent.press(screen.getByLabelText(name));
  await wait(ms);
}
const boxes = () => screen.queryAllByRole('checkbox').map(({ props }) => props.accessibilityLabel);
const isDisabled = (name: string) => screen.getByLabelText(name).props.accessibilityState.disabled;

test('a brand narrows the search at once and moves up when that has come; clearing keeps the term', async () => {
  await open({ query: 'milk' });
  expect(isDisabled('Clear filters')).toBe(true);
  expect(boxes()).toHaveLength(1 + 7);
  await press('View more brand filters');
  const before = boxes();
  expect(before).toHaveLength(1 + 9);

  const brand = before.at(-1);
  world.faults.push({ match: 'SEARCH', delay_ms: 1000 });
  await press(brand);
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName(brand);
  expect(boxes()).toEqual(before);
  screen.getByLabelText('Filters 1 applied');
  expect(below.setQuery.mock.lastCall[0].brands).toEqual([brand.replace(' filter', '')]);
  await wait(1000);
  expect(boxes().find((name) => name !== 'Deals filter')).toBe(brand);
  expect(screen.queryByText(VIEW_MILKS)).toBeNull();

  await press('Clear filters');
  expect(below.setQuery.mock.lastCall[0]).toEqual(queryBuilder({ query: 'milk' }).value());
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  screen.getByText(VIEW_MILKS);
});

test('a double tap on a brand does not choose the one that comes under the finger', async () => {
  await open({ query: 'milk' });
  const tapLast = async () => {
    const nativeEvent = { pageX: 40, pageY: 600 };
    fireEvent.press(screen.getAllByRole('checkbox').at(-1)!, { nativeEvent });
    await wait(200);
  };
  const brand = boxes().at(-1);
  await tapLast();
  expect(boxes().at(-1)).not.toBe(brand);
  await tapLast();
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName(brand);
});

test('a search that fails leaves the rows, and does not claim that there are no items', async () => {
  await open({ query: 'milk' });
  world.faults.push({ match: 'SEARCH', status: 500 });
  await press('Deals filter');
  expect(boxes()).toHaveLength(1 + 7);
  expect(screen.queryByText('View 0 items')).toBeNull();
  fireEvent.press(screen.getByText('Something went wrong'));
  await wait(500);
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('filters that leave neither hits nor facets can be cleared', async () => {
  await open({ query: 'milk' });
  const body = { hits: [], page: 1, hits_per_page: 20, total_hits: 0 };
  world.faults.push({ match: 'SEARCH', status: 200, body });
  await press('Deals filter');
  screen.getByText('View 0 items');
  await press('Clear filters');
  screen.getByText(VIEW_MILKS);
});

test('a top category cannot be left empty, and one below it opens as a search of its own', async () => {
  await open({ category_id: 11, category_name: 'Produce', categoryLevel: 1 }, 'Categories');
  expect([isDisabled('Produce filter'), isDisabled('Clear filters')]).toEqual([true, true]);
  screen.getByLabelText('Double tap to view all categories');
  await press('Fruit filter', 1000);
  expect(navigatorRef.getRootState()?.routes.slice(1)).toMatchObject([
    {
      name: 'SearchScreen',
      params: { query: { category_name: 'Fruit', categoryLevel: 2 }, prevCategory: 'Produce' },
    },
  ]);
  expect(below.setQuery).not.toHaveBeenCalled();
  expect(tracked('Filter Clicked')).toMatchObject([
    { filter: 'Fruit', filter_active: false, filter_type: 'category', filter_value: 1101 },
  ]);
});

test.each(['Double tap to activate Produce filter', 'Fruit filter'])(
  'below the top "%s" leaves the search, once, and the categories above are not offered',
  async (name) => {
    await open({ category_id: 1101, category_name: 'Fruit', categoryLevel: 2 }, 'Produce');
    expect(screen.queryByLabelText('Produce filter')).toBeNull();
    const back = screen.getByLabelText(name);
    fireEvent.press(back);
    fireEvent.press(back);
    await wait(1000);
    expect(below.goBack).toHaveBeenCalledTimes(1);
    expect(navigatorRef.getCurrentRoute()?.name).toBe('SearchScreen');
  },
);
