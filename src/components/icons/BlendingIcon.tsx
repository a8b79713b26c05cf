import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { cls } from '../theme/classes';
import type { Color } from '../theme/colors';
import { Icon, type IconProps } from './Icon';

/** A colour on its way to another one: `from` at a share of 0, `to` at 1. */
export interface ColorBlend {
  from: Color;
  to: Color;
  share: SharedValue<number>;
}

/** An icon whose colour follows an animation without a render: the second colour fades in over the first. */
export function BlendingIcon({
  color: { from, to, share },
  ...icon
}: Pick<IconProps, 'name' | 'size'> & { color: ColorBlend }) {
  const fade = useAnimatedStyle(() => ({ opacity: share.get() }));
  return (
    <View>
      <Icon {...icon} color={from} />
      <Animated.View style={[cls('absolute-fill'), fade]}>
        <Icon {...icon} color={to} />
      </Animated.View>
    </View>
  );
}
