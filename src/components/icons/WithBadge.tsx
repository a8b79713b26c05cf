/*
 * Lays a count over its children and lets it hop when the count changes on a focused screen.
 * `WithBadge` decides whether there is a badge; `Badge` remembers the last count in a ref and
 * drives a shared value that its style turns into a vertical offset. A new badge already knows its
 * count, so it appears without a hop.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Platform } from '../../platform/Platform';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import type { Color } from '../theme/colors';

/** A count on the upper right corner of what it decorates. None, and no badge, for 0. */
export const WithBadge = ({
  badgeCount,
  badgeColor = 'RED',
  children,
}: {
  badgeCount?: number;
  badgeColor?: Color;
  children: ReactNode;
}) =>
  badgeCount ? (
    <View>
      <Badge count={badgeCount} color={badgeColor} />
      {children}
    </View>
  ) : (
    children
  );

function Badge({ count, color }: { count: number; color: Color }) {
  const isFocused = useIsFocused();
  const knownCount = useRef(count);
  const bounce = useSharedValue(0);
  useEffect(() => {
    if (isFocused && knownCount.current !== count) {
      // 0 and 1 both mean at rest, so going back to 0 after a finished hop shows no jump.
      bounce.set(0);
      bounce.set(withTiming(1, { duration: 300 }));
    }
    // Noted while unfocused too, so a change out of sight causes no late hop on return.
    knownCount.current = count;
  }, [count, isFocused, bounce]);
  const offset = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(bounce.get(), [0, 0.5, 1], [0, -8, 0]) }],
  }));
  // Room for one, two or three digits: 9 gets 20, 10 gets 25, 100 gets 30.
  const width = count < 10 ? 20 : count < 100 ? 25 : 30;
  return (
    <Animated.View
      style={[cls('absolute br8 ovh ba b--WHITE'), cls(`bg-${color}`), PLACE, { width }, offset]}
    >
      <View style={[cls('flx-i jcc aic'), { marginLeft: Platform(2, 0) }]}>
        <Text style={cls('f_c3 WHITE')}>{count}</Text>
      </View>
    </Animated.View>
  );
}
/**
 * `zIndex` keeps the badge above the children, which are drawn after it.
 */
const PLACE = { height: 20, top: -9, right: -9, zIndex: 10 };
