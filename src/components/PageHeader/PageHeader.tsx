import { use } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContext } from '../Page/PageContext';
import { cls } from '../theme/classes';
import { LAYER_STYLES } from '../theme/layers';
import { Header } from './Header';

const [, , fullRadius, SHADOW_COLOR] = LAYER_STYLES.layer_2.boxShadow.split(' ');
const FULL_RADIUS = parseFloat(fullRadius!);

/** The bar at the top of a page. Its shadow grows as the content goes under it. */
export function PageHeader({ children, style, ...props }: ViewProps) {
  const { top, left, right } = useSafeAreaInsets();
  const { scrollAnimatedValue, columnStyle } = use(PageContext);
  const shadow = useAnimatedStyle(() => {
    const offset = scrollAnimatedValue.get();
    const radius = interpolate(offset, [0, 20], [0, FULL_RADIUS], Extrapolation.CLAMP);
    return { boxShadow: `0 0 ${radius}px ${SHADOW_COLOR}` };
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
