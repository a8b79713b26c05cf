import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  type LayoutAnimationConfig,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setFocus } from '../accessibility/setFocus';
import { useSetDefaultAccessibilityFocusRef } from '../accessibility/useSetDefaultAccessibilityFocusRef';
import type { ActionSheetHandle } from '../action-sheet/ActionSheetHandle';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { animateNextLayout } from '../layout/animateNextLayout';
import { KeyboardAwareScrollView } from '../lists/KeyboardAwareScrollView';
import type { ScrollHandle } from '../lists/ScrollView';
import { cls } from '../theme/classes';
import { Backdrop } from './Backdrop';
import { useClose } from './useClose';
import { useDialogRef } from './useDialogRef';

export interface ModalHandle extends ActionSheetHandle {
  /** What the close button does: `close()`, then `onDismiss`. */
  dismiss: () => Promise<void>;
}
export interface ModalProps extends ViewProps {
  ref?: Ref<ModalHandle>;
  /** What a screen reader calls the card; its first heading, if left out. */
  name?: string;
  header?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
  /** A press beside the card closes it. */
  allowEscape?: boolean;
  hideCloseButton?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  cardOnLayout?: (event: LayoutChangeEvent) => void;
  /** Called when the close button has closed the modal. */
  onDismiss?: () => void;
  /** What `animateNextTransition()` does to the content. */
  transition?: LayoutAnimationConfig;
  useKeyboardAwareScrollView?: boolean;
}
/** A card is at most so wide and so high. */
export const SHARE_OF_WINDOW = 0.85;
const MOVE = { duration: 250, easing: Easing.inOut(Easing.ease) };

/** A card in the middle of the dimmed screen. The back key takes its route away, like any other. */
export function Modal({
  ref,
  name,
  header,
  footer,
  children,
  allowEscape = true,
  hideCloseButton = false,
  cardStyle,
  cardOnLayout,
  onDismiss,
  transition,
  useKeyboardAwareScrollView: scrolls = false,
  ...others
}: ModalProps) {
  const { width, height } = useWindowDimensions();
  const card = useDialogRef(name);
  const closeButton = useSetDefaultAccessibilityFocusRef(-1);
  const content = useRef<View>(null);
  const scroll = useRef<ScrollHandle>(null);
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, MOVE)), [shown]);
  const { close, finish, isClosing } = useClose(() =>
    shown.set(
      withTiming(0, MOVE, (isDone) => {
        if (isDone) scheduleOnRN(finish);
      }),
    ),
  );
  const dismiss = async () => {
    await close();
    onDismiss?.();
  };
  const scrollToTop = () => scroll.current?.scrollTo({ y: 0, animated: false });
  useImperativeHandle(ref, () => ({
    close,
    dismiss,
    animateNextTransition: () => transition && animateNextLayout(content.current, transition),
    scrollToTop,
    focusAccessibilityToGestureHandler() {
      scrollToTop();
      setFocus(card);
    },
  }));

  const dimming = useAnimatedStyle(() => ({ opacity: shown.get() / 2 }));
  const growing = useAnimatedStyle(() => ({
    opacity: interpolate(shown.get(), [0.5, 1], [0, 1], 'clamp'),
    transform: [{ scale: shown.get() }],
  }));
  const limits = { maxWidth: width * SHARE_OF_WINDOW, maxHeight: height * SHARE_OF_WINDOW };
  // A card's own limit must not push its close button out of a low window.
  const ownLimit = StyleSheet.flatten(cardStyle)?.maxHeight;
  const lowerLimit = typeof ownLimit === 'number' && {
    maxHeight: Math.min(ownLimit, limits.maxHeight),
  };
  return (
    <View
      pointerEvents="box-none"
      onAccessibilityEscape={() => void close()}
      {...others}
      style={[cls('flx-i bg-TRANSPARENT jcc'), others.style]}
    >
      <Backdrop style={dimming} onPress={() => allowEscape && void close()} />
      <Animated.View
        ref={card}
        pointerEvents={isClosing ? 'none' : 'auto'}
        role="dialog"
        aria-modal
        aria-label={name}
        tabIndex={-1}
        onLayout={cardOnLayout}
        style={[cls('bg-WHITE br3 ovh asc'), styles.card, limits, growing, cardStyle, lowerLimit]}
      >
        {!hideCloseButton && (
          <Touchable
            ref={closeButton}
            aria-label="close"
            style={[cls('asfe mt3 mr3'), styles.closeButton]}
            onPress={() => isClosing || void dismiss()}
          >
            <Icon name="close" size={24} />
          </Touchable>
        )}
        {header}
        {scrolls ? (
          <KeyboardAwareScrollView ref={scroll} bottomOffset={160}>
            <View ref={content}>{children}</View>
          </KeyboardAwareScrollView>
        ) : (
          <View ref={content} style={styles.content}>
            {children}
          </View>
        )}
        {footer}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 532 },
  closeButton: { zIndex: 1 },
  // A browser's window may be too low for the content.
  content: { flexShrink: 1, ...Platform.select({ web: { overflowY: 'auto' } as object }) },
});
