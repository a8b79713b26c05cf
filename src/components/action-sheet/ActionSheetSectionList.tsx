/*
 * Builds a bottom sheet around a section list that reports impressions; the cast keeps the item
 * and section types for callers, and drops the list's own `ref` from the props.
 */
import type { ReactNode } from 'react';
import { SectionList } from '../lists/SectionList';
import { WithImpressions } from '../lists/WithImpressions';
import { createWithActionSheetList } from './createWithActionSheetList';
import type { ListSheetProps } from './SheetProps';

const List = WithImpressions(SectionList);

/** As `ActionSheetFlatList`, for a list in sections. */
export const ActionSheetSectionList = createWithActionSheetList(List) as <
  Item,
  Section extends { key: string },
>(
  props: ListSheetProps & Omit<Parameters<typeof List<Item, Section>>[0], 'ref'>,
) => ReactNode;
