import type { ReactNode } from 'react';
import { FlatList } from '../lists/FlatList';
import { WithImpressions } from '../lists/WithImpressions';
import { createWithActionSheetList } from './createWithActionSheetList';
import type { ListSheetProps } from './SheetProps';

const List = WithImpressions(FlatList);

/** A bottom sheet around a list. It opens full, or `smallHeight` high when `openFull` is false. */
export const ActionSheetFlatList = createWithActionSheetList(List) as <Item>(
  props: ListSheetProps & Omit<Parameters<typeof List<Item>>[0], 'ref'>,
) => ReactNode;
