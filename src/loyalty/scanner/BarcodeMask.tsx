import { useEffect, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';

/** The viewfinder: dims the camera's picture around a square window. */
export function BarcodeMask() {
  useSetStatusBarColor('light-content', 1);
  const isStill = useReducedMotion();
  const [side, setSide] = useState(0);
  return (
    <View
      aria-hidden
      style={cls('absolute-fill')}
      onLayout={({ nativeEvent }) => setSide(windowSide(nativeEvent.layout))}
    >
      <View style={FRAME} />
      <View style={cls('flx-row')}>
        <View style={FRAME} />
        <View style={[cls('aic b--TEAL'), { width: side, height: side, borderWidth: 4 }]}>
          {side > 0 && !isStill && <ScanLine height={side} />}
        </View>
        <View style={FRAME} />
      </View>
      <View style={FRAME} />
    </View>
  );
}

const FRAME = { flex: 1, backgroundColor: applyOpacity(COLORS.SECONDARY, 80) };
const ROOM_FOR_HEADER = 120;

/** In a view that is wider than high the height sets the limit. */
const windowSide = ({ width, height }: LayoutRectangle) =>
  Math.round(Math.min(0.9 * width, Math.max(height - 2 * ROOM_FOR_HEADER, height / 2)));

function ScanLine({ height }: { height: number }) {
  const place = useSharedValue(0.2);
  useEffect(() => {
    place.set(withRepeat(withTiming(0.8, { duration: 1000, easing: Easing.linear }), -1, true));
    return () => cancelAnimation(place);
  }, [place]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: place.get() * height }] }));
  return <Animated.View style={[cls('bg-WHITE'), { width: '85%', height: 2 }, moved]} />;
}
