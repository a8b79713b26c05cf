import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { asCustomer, changeToStore } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { navigatorRef } from '../../navigation/NavigationService';
import { told } from '../../platform/stand-ins/told';
import { queryBuilder } from '../queryBuilder';
import { CategorySubnavScreen } from './CategorySubnavScreen';

const CORNER_FOODS = 2;
const Nothing = () => null;

async function openShop(params?: object) {
  await asCustomer('ana@example.com');
  await showScreens(
    { CategorySubnavScreen: () => CategorySubnavScreen, SearchScreen: () => Nothing },
    params,
  );
  await wait(500);
  told.analytics = [];
}

test('a category in a shelf is searched by itself, says where it lay, and leaves an empty field', async () => {
  await openShop({ query: queryBuilder().setTerm('mil').value() });
  const field = screen.getByLabelText('Search');
  expect(field.props.value).toBe('mil');

  fireEvent.press(screen.getByText('Cheese'));
  await wait(100);
  expect(navigatorRef.getCurrentRoute()!.params).toEqual({
    query: queryBuilder().setCategory({ id: 1202, name: 'Cheese', level: 2 }).value(),
    prevCategory: 'Categories',
  });
  expect(field.props.value).toBe('');
  expect(tracked('Link Clicked')).toEqual([
    {
      display_placement: 'bottom',
      grid_index: 1,
      link_name: 'Cheese',
      navigation_name: 'sub_nav',
      location: 'order_search',
      tab_name: 'all_categories',
      tab_index: 0,
      shelf_index: 1,
      shelf_name: 'Dairy',
    },
  ]);
});

test('who was on the featured page finds the categories at a store that has none', async () => {
  await openShop();
  const pager = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.pagingEnabled)!;
  const width = 390;
  fireEvent(pager, 'layout', { nativeEvent: { layout: { width } } });
  fireEvent(pager, 'scroll', {
    nativeEvent: { contentOffset: { x: width, y: 0 }, layoutMeasurement: { width } },
  });
  await wait(100);
  screen.getByText('Snacks');
  expect(screen.queryByText('Produce')).toBeNull();

  await changeToStore(CORNER_FOODS);
  await wait(1000);
  expect(screen.queryByText('Featured')).toBeNull();
  screen.getByText('Produce');
});
