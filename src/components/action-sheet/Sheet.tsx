import { type ComponentType, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../../platform/useKeyboardHeight';
import { setFocus } from '../accessibility/setFocus';
import { useDragInBrowser } from '../dragging/useDragInBrowser';
import { animateNextLayout } from '../layout/animateNextLayout';
import { useFullHeight } from '../layout/useFullHeight';
import { Backdrop } from '../overlays/Backdrop';
import { useDialogRef } from '../overlays/useDialogRef';
import { useAndroidBackHandler } from '../screen/useAndroidBackHandler';
import { whileShown } from '../screen/whileShown';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { useFoot } from '../toast/feet';
import { useSpareRoom } from './Footer';
import { GestureHandleHeader } from './GestureHandleHeader';
import { SheetFooter } from './SheetFooter';
import { SheetHeader } from './SheetHeader';
import {
  cardHeight,
  FAIL_OFFSETS,
  FULL_TOP_PADDING,
  scrollStateAt,
  smallPosition,
} from './sheetMotion';
import type { ListSheetProps } from './SheetProps';
import { ROUND_TOP, useSheetWidth } from './sheetShape';
import { useSheetInBrowser } from './useSheetInBrowser';
import { useSheetMotion } from './useSheetMotion';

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
export type SheetBodyProps = ListSheetProps & Omit<ScrollViewProps, 'ref'>;
interface Kind {
  Scrollable: ComponentType<any>;
  /** A list cannot tell how high it is: it opens full unless `smallHeight` says otherwise. */
  isList: boolean;
}

export function Sheet({
  Scrollable,
  isList,
  ref,
  name,
  header,
  footer,
  gradientFooter = false,
  allowGestures = true,
  allowEscape = true,
  onDismiss,
  openFull = isList,
  preventFull = false,
  smallHeight,
  ignorePreviousSnapPosition = false,
  noHeaderShadow = false,
  minDistance = 0,
  transition,
  isLoading = false,
  contentContainerStyle,
  children,
  ...others
}: SheetBodyProps & Kind) {
  const height = useFullHeight();
  const sheetWidth = useSheetWidth();
  const keyboardHeight = useKeyboardHeight();
  // Browsers leave out what their keyboard covers. The content of iOS makes room by itself.
  const closed = Platform.OS === 'android' ? height - keyboardHeight : height;
  const insets = useSafeAreaInsets();
  const spareRoom = useSpareRoom();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState<number>();
  const [isScrolled, setIsScrolled] = useState(false);
  /** Content that has gone counts as none, content that is still to come as unknown. */
  const changeContentHeight = (height: number) =>
    setContentHeight((before) => (height || before !== undefined ? height : undefined));
  const container = useDialogRef(name);
  const card = useRef<View>(null);
  const grabBar = useRef<View>(null);
  const content = useRef<View>(null);
  const scroll = useRef<ScrollPart>(null);

  const small = smallPosition({
    closed,
    insets,
    openFull: openFull || (isList && !smallHeight),
    smallHeight,
    content: contentHeight,
    header: header ? headerHeight : 0,
    footer: footer ? footerHeight : 0,
    hasGrabBar: allowEscape,
  });
  useFoot(cardHeight(closed, insets.top) - small);
  const { position, restsAt, close, isClosing, drag, goFull } = useSheetMotion({
    open: keyboardHeight ? 0 : small,
    closed,
    preventFull,
    returnsToOpen: ignorePreviousSnapPosition,
    canDrag: allowGestures && allowEscape,
    minDistance,
    speed: useDragInBrowser(card),
  });
  const scrollState = scrollStateAt(restsAt, isScrolled);
  if (isLoading && isScrolled) setIsScrolled(false); // the list will begin at its top
  useEffect(() => {
    if (restsAt) scrollToTop(scroll.current);
  }, [restsAt]);

  useAndroidBackHandler(() => void close());
  useImperativeHandle(ref, () => ({
    close,
    animateNextTransition() {
      const rows = content.current ?? scroll.current?.getScrollResponder()?.getInnerViewRef();
      if (transition) animateNextLayout(rows, transition);
    },
    scrollToTop: () => scrollToTop(scroll.current),
    focusAccessibilityToGestureHandler() {
      scrollToTop(scroll.current);
      // In a browser the bar is a button: the next Enter would close the sheet.
      setFocus(Platform.OS === 'web' ? container : grabBar);
    },
  }));
  useSheetInBrowser({ card, scroll, scrollState, goFull });

  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [0, closed / 3, closed], [0.8, 0.6, 0]),
  }));
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));
  const pressBeside = () => {
    if (!allowEscape || isClosing) return;
    void close();
    onDismiss?.();
  };

  const cardDrag = drag().failOffsetY(FAIL_OFFSETS[scrollState]);
  const scrolling = Gesture.Native().requireExternalGestureToFail(cardDrag);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsScrolled(nativeEvent.contentOffset.y !== 0);
  const room = (footer && footerHeight) || insets.bottom || 16;
  const isAndroidList = isList && Platform.OS === 'android';
  const ScrollView: ComponentType<ScrollViewProps & { ref: typeof scroll }> = Scrollable;

  return (
    <View
      ref={container}
      role="dialog"
      aria-modal
      aria-label={name}
      tabIndex={-1}
      pointerEvents="box-none"
      onAccessibilityEscape={() => void close()}
      style={[cls('flx-i jcfe bg-TRANSPARENT'), styles.container]}
    >
      <Backdrop style={dimming} onPress={pressBeside} />
      <GestureDetector gesture={cardDrag}>
        <Animated.View
          ref={card}
          pointerEvents={isClosing ? 'none' : 'auto'}
          style={[
            cls('absolute ovh layer_3'),
            styles.card,
            sheetWidth,
            ROUND_TOP,
            { top: insets.top + FULL_TOP_PADDING, height: cardHeight(closed, insets.top) },
            moving,
          ]}
        >
          <GestureDetector gesture={drag()}>
            <View style={styles.header}>
              <SheetHeader hasShadow={!noHeaderShadow && scrollState === 'ENABLED'}>
                {allowEscape && <GestureHandleHeader ref={grabBar} />}
                <View onLayout={heightInto(setHeaderHeight)}>{header}</View>
              </SheetHeader>
            </View>
          </GestureDetector>
          {isLoading ? (
            <View style={cls('h8 jcc aic')}>
              <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" />
            </View>
          ) : (
            <GestureDetector gesture={scrolling}>
              <ScrollView
                keyboardShouldPersistTaps="handled"
                automaticallyAdjustKeyboardInsets
                testID={isList ? 'actionSheet' : undefined}
                {...others}
                ref={scroll}
                style={[cls('flx-i'), scrollsInBrowser(room), others.style]}
                contentContainerStyle={[
                  contentContainerStyle,
                  { paddingBottom: isAndroidList ? room + 32 : room },
                ]}
                bounces={false}
                onScroll={handleScroll}
                onScrollEndDrag={handleScroll}
              >
                {isList ? undefined : (
                  <View
                    ref={content}
                    style={cls('wp100')}
                    onLayout={heightInto(changeContentHeight)}
                  >
                    {children}
                  </View>
                )}
              </ScrollView>
            </GestureDetector>
          )}
        </Animated.View>
      </GestureDetector>
      {footer && (
        <SheetFooter
          position={position}
          small={small}
          closed={closed}
          gradientView={gradientFooter}
          pointerEvents={isClosing ? 'none' : 'auto'}
          lift={keyboardHeight && keyboardHeight - spareRoom}
          onLayout={heightInto(setFooterHeight)}
        >
          {footer}
        </SheetFooter>
      )}
    </View>
  );
}

const scrollToTop = (part: ScrollPart | null) =>
  part?.getScrollResponder()?.scrollTo({ y: 0, animated: false });

const heightInto = (set: (height: number) => void) => whileShown(({ height }) => set(height));

/** What gets the focus is brought into view above the footer, not behind it. */
const scrollsInBrowser = (room: number) =>
  Platform.OS === 'web' && ({ overscrollBehavior: 'none', scrollPaddingBottom: room } as object);

const styles = StyleSheet.create({
  container: {
    // Clipped, not hidden: a browser scrolls a hidden overflow to reveal what has the focus.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
  },
  // A layer of its own: a browser would draw all of the card anew for every step.
  card: Platform.select({ web: { willChange: 'transform' } as object, default: {} }),
  header: { zIndex: 1 },
});
