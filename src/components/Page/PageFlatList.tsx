import { FlatList, type FlatListProps } from '../FlatList';
import { BottomInset, drawPart, Subheader, usePageScroll } from './usePageScroll';

export const PageFlatList = <Item,>({
  ref,
  ListHeaderComponent,
  ListFooterComponent,
  ...props
}: FlatListProps<Item>) => (
  <FlatList
    {...props}
    ref={usePageScroll(ref)}
    ListHeaderComponent={
      <>
        <Subheader />
        {drawPart(ListHeaderComponent)}
      </>
    }
    ListFooterComponent={
      <>
        {drawPart(ListFooterComponent)}
        <BottomInset />
      </>
    }
  />
);
