import { useIsFocused } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ViewToken } from 'react-native';
import type { FlatListProps } from './FlatList';
import { WithImpressions } from './WithImpressions';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
beforeEach(() => {
  jest.mocked(useIsFocused).mockReturnValue(true);
  onItemImpression.mockClear();
});

let list: FlatListProps<unknown>;
const List = WithImpressions((props) => {
  list = props as FlatListProps<unknown>;
  return null;
});
const see = (...seen: Partial<ViewToken>[]) => {
  const viewableItems = seen.map(
    (token) => ({ index: 0, isViewable: true, ...token }) as ViewToken,
  );
  act(() => list.onViewableItemsChanged!({ viewableItems, changed: viewableItems }));
};
const onItemImpression = jest.fn();
const reported = () => onItemImpression.mock.calls.map(([{ item }]) => item).join(' ');
const draw = (preventAnalytics = false) => (
  <List
    data={[]}
    renderItem={null}
    onItemImpression={onItemImpression}
    preventAnalytics={preventAnalytics}
  />
);
const [milk, eggs, bread] = ['milk', 'eggs', 'bread'].map((item) => ({ item, key: item }));

test('every item is reported once, what only holds a place never', () => {
  render(draw());
  see(milk!, eggs!);
  see(bread!, { item: 'skeleton', key: 'mock-1' }, { item: 'keyless' }, { ...bread, index: null });
  see(milk!, eggs!);
  expect(reported()).toBe('milk eggs bread');
  expect(onItemImpression).toHaveBeenLastCalledWith(expect.objectContaining({ index: 0 }));
});

test('the same item in two sections counts twice', () => {
  render(draw());
  see({ ...milk, section: { key: 'dairy' } }, { ...milk, section: { key: 'deals' } });
  expect(reported()).toBe('milk milk');
});

test('a list in the back or on hold reports nothing; what is on screen when that ends is reported then', () => {
  render(draw(true));
  see(milk!);
  see(eggs!, bread!);
  expect(reported()).toBe('');
  screen.rerender(draw());
  expect(reported()).toBe('eggs bread');

  jest.mocked(useIsFocused).mockReturnValue(false);
  screen.rerender(draw());
  see(milk!);
  expect(reported()).toBe('eggs bread');
  jest.mocked(useIsFocused).mockReturnValue(true);
  screen.rerender(draw());
  expect(reported()).toBe('eggs bread milk');
});
