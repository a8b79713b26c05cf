import { act, render } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useMount } from '../components/hooks/useMount';
import type { FlatListProps } from '../components/lists/FlatList';
import type { ProductRecord } from '../products/ProductRecord';
import { WithProductGrid } from './WithProductGrid';

let list: FlatListProps<ProductRecord>;
const onMount = jest.fn();
const Grid = WithProductGrid((props: FlatListProps<ProductRecord>) => {
  list = props;
  useMount(() => void onMount());
  return null;
});
const resize = (width: number) =>
  act(() => Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } }));

// Only a tablet has a grid in a modal.
beforeAll(() => void (globalThis.isTablet = true));

test.each([
  [699, false, 2],
  [700, false, 3],
  [1024, false, 5],
  [1440, false, 6],
  [1024, true, 3],
])('a window of %i points (in a modal: %s) has %i columns', (width, isModal, columns) => {
  resize(width);
  render(<Grid data={[]} isModal={isModal} />);
  expect(list.numColumns).toBe(columns);
});

test('the list is built anew when its columns change, and only then', () => {
  resize(768);
  onMount.mockClear();
  render(<Grid data={[]} />);
  resize(790);
  expect(onMount).toHaveBeenCalledTimes(1);
  resize(1024);
  expect(onMount).toHaveBeenCalledTimes(2);
});
