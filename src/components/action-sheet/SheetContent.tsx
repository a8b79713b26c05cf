import type { ComponentType, Ref, RefObject } from 'react';
import {
  ActivityIndicator,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewProps,
  View,
} from 'react-native';
import { GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

/** What any of the platform's scrollables can do. */
export interface ScrollPart {
  getScrollableNode: () => unknown;
  getScrollResponder: () =>
    | {
        scrollTo: (to: { y: number; animated: boolean }) => void;
        /** Holds the rows. */
        getInnerViewRef: () => View | null;
      }
    | undefined;
}
export interface ScrollKind {
  Scrollable: ComponentType<any>;
  /** A list cannot tell how high it is: it opens full unless `smallHeight` says otherwise. */
  isList: boolean;
}
interface SheetContentProps extends ScrollKind, Omit<ScrollViewProps, 'ref'> {
  ref: RefObject<ScrollPart | null>;
  /** The children of what is no list. */
  childrenRef: Ref<View>;
  onChildrenLayout: (event: LayoutChangeEvent) => void;
  gesture: NativeGesture;
  /** Below the last row. */
  room: number;
  isLoading: boolean;
  onScrolled: (isScrolled: boolean) => void;
}

/** What scrolls in a sheet, or a spinner until it is there. */
export function SheetContent({
  Scrollable,
  isList,
  ref,
  childrenRef,
  onChildrenLayout,
  gesture,
  room,
  isLoading,
  onScrolled,
  children,
  ...others
}: SheetContentProps) {
  if (isLoading)
    return (
      <View style={cls('h8 jcc aic')}>
        <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" />
      </View>
    );
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onScrolled(nativeEvent.contentOffset.y !== 0);
  const isAndroidList = isList && Platform.OS === 'android';
  const ScrollView: ComponentType<ScrollViewProps & { ref: typeof ref }> = Scrollable;
  return (
    <GestureDetector gesture={gesture}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        testID={isList ? 'actionSheet' : undefined}
        {...others}
        ref={ref}
        style={[cls('flx-i'), scrollsInBrowser(room), others.style]}
        contentContainerStyle={[
          others.contentContainerStyle,
          { paddingBottom: isAndroidList ? room + 32 : room },
        ]}
        bounces={false}
        onScroll={handleScroll}
        onScrollEndDrag={handleScroll}
      >
        {isList ? undefined : (
          <View ref={childrenRef} style={cls('wp100')} onLayout={onChildrenLayout}>
            {children}
          </View>
        )}
      </ScrollView>
    </GestureDetector>
  );
}

/** What gets the focus is brought into view above the footer, not behind it. */
const scrollsInBrowser = (room: number) =>
  Platform.OS === 'web' && ({ overscrollBehavior: 'none', scrollPaddingBottom: room } as object);
