import type { ComponentProps, Ref } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '../Text';
import { cls } from '../theme/classes';
import { HeaderCenter } from './Header';

const AnimatedText = Animated.createAnimatedComponent(Text);

interface HeaderTitleProps extends Omit<ComponentProps<typeof AnimatedText>, 'ref'> {
  ref?: Ref<View>;
}

/** One line, a little smaller where that makes it fit. */
export const HeaderTitle = ({ ref, style, ...props }: HeaderTitleProps) => (
  <HeaderCenter ref={ref}>
    <AnimatedText
      role="heading"
      aria-level={1}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.9}
      {...props}
      style={[cls('f_ft2 GREY_9'), style]}
    />
  </HeaderCenter>
);
