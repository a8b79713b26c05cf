import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { whileShown } from '../screen/whileShown';
import { cls } from '../theme/classes';

/** A place that may be empty at first. What comes into it later moves the rest of the page aside gently. */
export function Unfolding({ children }: { children: ReactNode }) {
  const [isLate] = useState(!children);
  if (!children) return null;
  return isLate ? <Growing>{children}</Growing> : children;
}

const inOut = Easing.inOut(Easing.quad);
/** In a busy browser the first frame is dated before the start. The curve would leap ahead there, and then back. */
function ease(share: number) {
  'worklet';
  return inOut(Math.max(0, share));
}

function Growing({ children }: { children: ReactNode }) {
  const height = useSharedValue(0);
  const room = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <Animated.View style={[cls('ovh'), room]}>
      <View
        style={cls('absolute left-0 right-0')}
        onLayout={whileShown((layout) => height.set(withTiming(layout.height, { easing: ease })))}
      >
        {children}
      </View>
    </Animated.View>
  );
}
