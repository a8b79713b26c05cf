import type { Ref } from 'react';
import {
  type SectionListProps as NativeProps,
  SectionList as NativeSectionList,
} from 'react-native';
import { SCROLLING } from './ScrollView';

export type SectionListHandle<Item, Section> = NativeSectionList<Item, Section>;
export interface SectionListProps<Item, Section> extends NativeProps<Item, Section> {
  ref?: Ref<NativeSectionList<Item, Section>>;
}

export const SectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <NativeSectionList {...SCROLLING} {...props} />
);
