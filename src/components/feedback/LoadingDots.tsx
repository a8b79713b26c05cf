import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { buttonLook } from '../buttons/buttonLook';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

/** Three dots that swell one after the other, in the text colour of the button they stand on. */
export function LoadingDots({ type }: { type?: string }) {
  const isStill = useReducedMotion();
  const backgroundColor = COLORS[buttonLook({ type }).text];
  return (
    <View style={cls('flx-row jcc aic')}>
      {[0, 1, 2].map((i) => (
        <Animated.View
          key={i}
          style={[
            cls('mh1 br8'),
            DOT,
            { backgroundColor },
            !isStill && SWELL,
            { animationDelay: i * 160 },
          ]}
        />
      ))}
    </View>
  );
}

const DOT = { width: 8, height: 8 };
const SWELL = {
  animationName: {
    '0%, 80%, 100%': { opacity: 0.4, transform: [{ scale: 0.7 }] },
    '40%': { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;
