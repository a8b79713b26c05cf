import { SectionList, type SectionListProps } from '../lists/SectionList';
import { usePageList } from './usePageScroll';

export const PageSectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <SectionList {...props} {...usePageList(props)} />
);
