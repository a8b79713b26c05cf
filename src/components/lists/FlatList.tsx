import type { Ref } from 'react';
import { type FlatListProps as NativeProps, FlatList as NativeFlatList } from 'react-native';
import { SCROLLING } from './ScrollView';

export interface FlatListProps<Item> extends NativeProps<Item> {
  ref?: Ref<NativeFlatList<Item>>;
}

export const FlatList = <Item,>(props: FlatListProps<Item>) => (
  <NativeFlatList {...SCROLLING} {...props} />
);
