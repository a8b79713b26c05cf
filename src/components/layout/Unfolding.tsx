import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { whileShown } from '../screen/whileShown';
import { cls } from '../theme/classes';

/** A place that may be empty at first. What comes into it later moves the rest of the page aside gently. */
export function Unfolding({ children }: { children: ReactNode }) {
  const [isLate] = useState(!children);
  if (!children) return null;
  return isLate ? <Growing>{children}</Growing> : children;
}

function Growing({ children }: { children: ReactNode }) {
  const height = useSharedValue(0);
  const room = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <Animated.View style={[cls('ovh'), room]}>
      <View
        style={cls('absolute left-0 right-0')}
        onLayout={whileShown((layout) => height.set(withTiming(layout.height)))}
      >
        {children}
      </View>
    </Animated.View>
  );
}
