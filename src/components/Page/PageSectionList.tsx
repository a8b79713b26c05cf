import { SectionList, type SectionListProps } from '../SectionList';
import { BottomInset, drawPart, Subheader, usePageScroll } from './usePageScroll';

export const PageSectionList = <Item, Section>({
  ref,
  ListHeaderComponent,
  ListFooterComponent,
  ...props
}: SectionListProps<Item, Section>) => (
  <SectionList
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
