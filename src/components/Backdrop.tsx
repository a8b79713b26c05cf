import { useState } from 'react';
import { Platform, Pressable, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { cls } from './theme/classes';

/** A press so soon is the second of a double tap on what opened the card. */
const DOUBLE_TAP_MS = 400;

const LAYER = Platform.select({ web: { willChange: 'opacity' } as object, default: {} });

/** The dimmed screen behind a sheet or a modal. */
export function Backdrop({
  style,
  onPress,
}: {
  style: AnimatedStyle<ViewStyle>;
  onPress: () => void;
}) {
  const [shownAt] = useState(() => Date.now());
  return (
    <Animated.View style={[cls('absolute-fill bg-GREY_6'), LAYER, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={cls('absolute-fill')}
        onPress={() => Date.now() - shownAt > DOUBLE_TAP_MS && onPress()}
      />
    </Animated.View>
  );
}
