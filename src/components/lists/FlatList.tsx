import type { Ref } from 'react';
import {
  type FlatListProps as NativeProps,
  FlatList as NativeFlatList,
  type ScrollView,
  type View,
} from 'react-native';
import { SCROLLING } from './ScrollView';

/** What a ref gives, also to the list of a page. */
export type ListHandle<Item> = NativeFlatList<Item>;

export interface FlatListProps<Item> extends NativeProps<Item> {
  ref?: Ref<ListHandle<Item>>;
}

export const FlatList = <Item,>(props: FlatListProps<Item>) => (
  <NativeFlatList {...SCROLLING} {...props} />
);

/** The view that holds a list's rows, for `animateNextLayout`. */
export const rowsOf = <Item,>(list: ListHandle<Item> | null): View | undefined =>
  (list?.getNativeScrollRef() as ScrollView | undefined)?.getInnerViewNode();
