import type { ComponentPropsWithRef } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';

/** How everything in the app scrolls, unless it says otherwise. */
export const SCROLLING = {
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  overScrollMode: 'never',
  removeClippedSubviews: false,
  scrollEventThrottle: 16,
} as const;

export type ScrollViewProps = ComponentPropsWithRef<typeof NativeScrollView>;
/** What a ref gives, also to the scroll view of a page. */
export type ScrollHandle = NativeScrollView;

export const ScrollView = (props: ScrollViewProps) => (
  <NativeScrollView {...SCROLLING} {...props} />
);
