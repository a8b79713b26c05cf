import { FlatList, type FlatListProps } from '../FlatList';
import { usePageList } from './usePageScroll';

export const PageFlatList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList {...props} {...usePageList(props)} />
);
