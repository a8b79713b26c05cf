import { FlatList, type FlatListProps } from './FlatList';

/** A few items, one below the other, inside a list that scrolls the same way. */
export const NestedList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList {...props} scrollEnabled={false} />
);
