import type { ComponentProps, Ref } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { HeaderCenter } from './Header';

const AnimatedText = Animated.createAnimatedComponent(Text);

interface HeaderTitleProps extends Omit<
  ComponentProps<typeof AnimatedText>,
  'ref' | 'aria-hidden'
> {
  ref?: Ref<View>;
  'aria-hidden'?: boolean;
}

/** One line, a little smaller where that makes it fit. */
export const HeaderTitle = ({ ref, 'aria-hidden': hidden, style, ...props }: HeaderTitleProps) => (
  <HeaderCenter ref={ref} role="heading" aria-level={1} aria-hidden={hidden}>
    <AnimatedText
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.9}
      {...props}
      style={[cls('f_ft2 GREY_9'), style]}
    />
  </HeaderCenter>
);
