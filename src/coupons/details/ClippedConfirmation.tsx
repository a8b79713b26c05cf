/*
 * Animates a tick and a word once, when it mounts. Two shared values start at 0 and drive both
 * opacity and scale. It returns a fragment, so the row around it has to lay the two out, and that
 * parent also takes it away after `CONFIRMATION_MS`.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

const easing = Easing.inOut(Easing.ease);
/** The word's growing, and a moment to read it. */
export const CONFIRMATION_MS = 400;

/** A tick and a word that spring up. */
export function ClippedConfirmation() {
  const tick = useSharedValue(0);
  const word = useSharedValue(0);
  useEffect(() => {
    // The tick grows to 1.5 in 200 ms and settles at 0.99 in another 100, so it ends together with
    // the word at 300 ms. That leaves 100 of the 400 ms for reading.
    tick.set(
      withSequence(withTiming(1.5, { duration: 200, easing }), withTiming(0.99, { duration: 100 })),
    );
    word.set(withTiming(1, { duration: 300, easing }));
  }, [tick, word]);
  // The scale overshoots 1, but an opacity may not: at 1.5 it is held at 1.
  const tickStyle = useAnimatedStyle(() => ({
    opacity: Math.min(1, tick.get()),
    transform: [{ scale: tick.get() }],
  }));
  const wordStyle = useAnimatedStyle(() => ({
    opacity: word.get(),
    transform: [{ scale: word.get() }],
  }));
  return (
    <>
      <Animated.View style={[cls('mr2'), tickStyle]}>
        <Icon name={ICONS.CHECK} size={24} color="ORANGE_6" />
      </Animated.View>
      <Animated.View style={wordStyle}>
        <Text style={cls('f_bt1 ORANGE_6')}>{TEXT.CLIPPED}</Text>
      </Animated.View>
    </>
  );
}
