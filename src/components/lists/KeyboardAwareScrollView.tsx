/*
 * Gives the platform's keyboard-aware scroll view the app's defaults and returns it to the top
 * when the keyboard closes. One inner ref serves both that reset and the caller.
 */
import { useImperativeHandle, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { KeyboardAwareScrollView as NativeScrollView } from '../../platform/keyboard';
import { useIsKeyboardShown } from '../../platform/useIsKeyboardShown';
import { useEffectWithPrevious } from '../hooks/useEffectWithPrevious';
import { SCROLLING, type ScrollViewProps } from './ScrollView';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** How far above the keyboard the focused field stays. */
  bottomOffset?: number;
  /** Goes back to the top when the keyboard closes. */
  enableResetScrollToCoords?: boolean;
}

/**
 * An undefined `bottomOffset`, which a list passes on when it was given no distance, becomes 100
 * too.
 */
export function KeyboardAwareScrollView({
  ref,
  bottomOffset = 100,
  enableResetScrollToCoords = true,
  ...props
}: KeyboardAwareScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroller.current!, []);
  const isKeyboardShown = useIsKeyboardShown();
  useEffectWithPrevious(
    (wasShown) => {
      // `wasShown` is the state before this change, so true means the keyboard has just closed;
      // opening it scrolls nothing here.
      if (wasShown && enableResetScrollToCoords) scroller.current?.scrollTo({ x: 0, y: 0 });
    },
    [isKeyboardShown],
  );
  // Props spread after the defaults let a caller replace `keyboardShouldPersistTaps`, while the
  // ref comes last and stays the inner one.
  return (
    <NativeScrollView
      {...SCROLLING}
      keyboardShouldPersistTaps="handled"
      {...props}
      bottomOffset={bottomOffset}
      ref={scroller as never}
    />
  );
}
