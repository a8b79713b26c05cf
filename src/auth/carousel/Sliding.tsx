import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface SlidingProps {
  /** The position in view, and on the way to the next one a fraction. */
  progress: SharedValue<number>;
  position: number;
  /** How far beside its place it waits, in points. */
  distance: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes in from the right when its turn comes, and leaves to the left. */
export function Sliding({ progress, position, distance, style, children }: SlidingProps) {
  const moving = useAnimatedStyle(() => {
    const away = position - progress.get();
    return {
      opacity: interpolate(Math.abs(away), [0, 0.7, 1], [1, 0.3, 0], 'clamp'),
      transform: [{ translateX: Math.max(-1, Math.min(1, away)) * distance }],
    };
  });
  return (
    <Animated.View pointerEvents="none" style={[style, moving]}>
      {children}
    </Animated.View>
  );
}
