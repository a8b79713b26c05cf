import { FlatList, type FlatListProps } from '../lists/FlatList';
import { usePageList } from './usePageScroll';

export const PageFlatList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList {...props} {...usePageList(props)} />
);
