/*
 * Lays an opaque, round-topped box over a shadow of the same size and fades that shadow in and
 * out.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { cls } from '../theme/classes';
import { applyOpacity, COLORS } from '../theme/colors';
import { ROUND_TOP } from './sheetShape';

/** The top of the card. Its shadow falls on the content that scrolls beneath it. */
export function SheetHeader({ hasShadow, children }: { hasShadow: boolean; children: ReactNode }) {
  const depth = useSharedValue(0);
  // Starts from the present opacity, so a change halfway through the 150 ms turns back without a
  // jump. Only opacity is animated, and the shadow itself stays the same.
  useEffect(() => depth.set(withTiming(hasShadow ? 1 : 0, { duration: 150 })), [depth, hasShadow]);
  const deepening = useAnimatedStyle(() => ({ opacity: depth.get() }));
  return (
    <View>
      <Animated.View style={[cls('absolute-fill'), styles.shadow, deepening]} />
      <View style={[cls('bg-WHITE'), ROUND_TOP]}>{children}</View>
    </View>
  );
}
const styles = StyleSheet.create({
  shadow: { ...ROUND_TOP, boxShadow: `0 2px 1px ${applyOpacity(COLORS.BLACK, 20)}` },
});
