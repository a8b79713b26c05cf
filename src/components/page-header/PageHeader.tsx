import { use } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContext } from '../page/PageContext';
import { cls } from '../theme/classes';
import { SOFT_SHADOW } from '../theme/layers';
import { Header } from './Header';

/** The bar at the top of a page. Its shadow grows as the content goes under it. */
export function PageHeader({ children, style, ...props }: ViewProps) {
  const { top, left, right } = useSafeAreaInsets();
  const { scrollAnimatedValue, columnStyle } = use(PageContext);
  const shadow = useAnimatedStyle(() => {
    const offset = scrollAnimatedValue.get();
    const radius = interpolate(offset, [0, 20], [0, SOFT_SHADOW.radius], Extrapolation.CLAMP);
    return { boxShadow: `0 0 ${radius}px ${SOFT_SHADOW.color}` };
  });
  return (
    <Animated.View
      {...props}
      style={[
        cls('layer_2'),
        { zIndex: 1, paddingTop: top, paddingLeft: left, paddingRight: right },
        shadow,
        style,
      ]}
    >
      <Header style={columnStyle}>{children}</Header>
    </Animated.View>
  );
}
