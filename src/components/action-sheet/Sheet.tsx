/*
 * Draws a dialog with a card that slides up over a dimmed backdrop, around whatever scrollable it
 * is given. Measured sizes go to the motion hook, whose shared `position` is 0 when the card is
 * full and `closed` when it is off the screen; card, backdrop and footer all follow that one
 * value. React hears only where the card has come to rest. Together with whether the content is
 * scrolled, that decides when a finger moves the card and when it scrolls the content.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { setFocus } from '../accessibility/setFocus';
import { useDragInBrowser } from '../dragging/useDragInBrowser';
import { animateNextLayout } from '../layout/animateNextLayout';
import { Backdrop } from '../overlays/Backdrop';
import { useDialogRef } from '../overlays/useDialogRef';
import { useAndroidBackHandler } from '../screen/useAndroidBackHandler';
import { cls } from '../theme/classes';
import { useSpareRoom } from './Footer';
import { GestureHandleHeader } from './GestureHandleHeader';
import { type ScrollKind, type ScrollPart, SheetContent } from './SheetContent';
import { SheetFooter } from './SheetFooter';
import { SheetHeader } from './SheetHeader';
import { FAIL_OFFSETS, scrollStateAt } from './sheetMotion';
import type { ListSheetProps } from './SheetProps';
import { ROUND_TOP, useSheetWidth } from './sheetShape';
import { useSheetInBrowser } from './useSheetInBrowser';
import { useSheetMotion } from './useSheetMotion';
import { useSheetSizes } from './useSheetSizes';

export type SheetBodyProps = ListSheetProps & Omit<ScrollViewProps, 'ref'>;

export function Sheet({
  ref,
  name,
  header,
  footer,
  gradientFooter = false,
  allowGestures = true,
  allowEscape = true,
  onDismiss,
  openFull,
  preventFull = false,
  smallHeight,
  ignorePreviousSnapPosition = false,
  noHeaderShadow = false,
  minDistance = 0,
  transition,
  isLoading = false,
  ...content
}: SheetBodyProps & ScrollKind) {
  // Read here but left in `content`, because `SheetContent` needs it as well.
  const { isList } = content;
  const container = useDialogRef(name);
  const card = useRef<View>(null);
  const grabBar = useRef<View>(null);
  const children = useRef<View>(null);
  const scroll = useRef<ScrollPart>(null);
  const sheetWidth = useSheetWidth();
  const spareRoom = useSpareRoom();
  const [isScrolled, setIsScrolled] = useState(false);
  // Set while rendering, so React renders again before any child sees the old value; testing
  // `isScrolled` keeps this from looping.
  if (isLoading && isScrolled) setIsScrolled(false); // the list will begin at its top

  const sizes = useSheetSizes({
    header,
    footer,
    openFull: (openFull ?? isList) || (isList && !smallHeight),
    smallHeight,
    hasGrabBar: allowEscape,
  });
  const { closed, small, keyboardHeight } = sizes;
  // A keyboard makes 0 the opening position, so the card goes full even with `preventFull`; when
  // the keyboard leaves, `open` is `small` again and the card follows it back.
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
  // Below full height the content belongs at its top. A card that opened at 300, was pulled to 0
  // and scrolled, then returned to 300, jumps back to its first row. At 0, or before the first
  // rest, nothing happens.
  useEffect(() => {
    if (restsAt) scrollToTop(scroll.current);
  }, [restsAt]);

  // Does not ask `allowEscape`, and does not call `onDismiss` as a press beside the sheet does.
  useAndroidBackHandler(() => void close());
  // Without a dependency list the handle is renewed after every render, so its methods use the
  // current `transition`.
  useImperativeHandle(ref, () => ({
    close,
    animateNextTransition() {
      // `children` is filled only for what is no list; a list's rows are found through its scroll
      // responder. Under the spinner there is neither.
      const rows = children.current ?? scroll.current?.getScrollResponder()?.getInnerViewRef();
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

  // With `closed` at 900 the backdrop has an opacity of 0.8 at 0, 0.6 at 300, 0.3 at 600 and 0 at
  // 900.
  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [0, closed / 3, closed], [0.8, 0.6, 0]),
  }));
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));
  // Each detector needs a gesture of its own, so `drag()` is called once for the card and once for
  // the header; both work on the same shared values. Only the card's has these fail offsets, and
  // scrolling waits until it has failed. The header's has none, so it drags whatever the scroll
  // state.
  const cardDrag = drag().failOffsetY(FAIL_OFFSETS[scrollState]);
  const pointerEvents = isClosing ? 'none' : 'auto';
  const pressBeside = () => {
    // A second press during the way out would otherwise call `onDismiss` again.
    if (!allowEscape || isClosing) return;
    void close();
    onDismiss?.();
  };

  // The footer is a sibling of the card, so the card's transform does not carry it along. Its lift
  // is 302 for a keyboard of 336 and spare room of 34, but 0 without a keyboard, not -34.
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
          pointerEvents={pointerEvents}
          style={[
            cls('absolute ovh layer_3'),
            styles.card,
            sheetWidth,
            ROUND_TOP,
            sizes.card,
            moving,
          ]}
        >
          <GestureDetector gesture={drag()}>
            <View style={styles.header}>
              <SheetHeader hasShadow={!noHeaderShadow && scrollState === 'ENABLED'}>
                {allowEscape && <GestureHandleHeader ref={grabBar} />}
                <View onLayout={sizes.onHeaderLayout}>{header}</View>
              </SheetHeader>
            </View>
          </GestureDetector>
          <SheetContent
            {...content}
            ref={scroll}
            childrenRef={children}
            onChildrenLayout={sizes.onContentLayout}
            gesture={Gesture.Native().requireExternalGestureToFail(cardDrag)}
            room={sizes.room}
            isLoading={isLoading}
            onScrolled={setIsScrolled}
          />
        </Animated.View>
      </GestureDetector>
      {footer && (
        <SheetFooter
          position={position}
          small={small}
          closed={closed}
          gradientView={gradientFooter}
          pointerEvents={pointerEvents}
          lift={keyboardHeight && keyboardHeight - spareRoom}
          onLayout={sizes.onFooterLayout}
        >
          {footer}
        </SheetFooter>
      )}
    </View>
  );
}

/**
 * Does nothing while the spinner stands in for the scrollable, as the ref is then empty.
 */
const scrollToTop = (part: ScrollPart | null) =>
  part?.getScrollResponder()?.scrollTo({ y: 0, animated: false });

const styles = StyleSheet.create({
  container: {
    // Clipped, not hidden: a browser scrolls a hidden overflow to reveal what has the focus.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
  },
  // A layer of its own: a browser would draw all of the card anew for every step.
  card: Platform.select({ web: { willChange: 'transform' } as object, default: {} }),
  header: { zIndex: 1 },
});
