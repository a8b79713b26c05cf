/*
 * Hands the dot's two props to `WithIndicator` and everything else, `style` included, to the
 * `Icon` it wraps.
 */
import type { ComponentProps } from 'react';
import { Icon, type IconProps } from './Icon';
import { WithIndicator } from './WithIndicator';

export const IconWithIndicator = ({
  showIndicator,
  indicatorStyle,
  ...icon
}: IconProps & Omit<ComponentProps<typeof WithIndicator>, 'children'>) => (
  <WithIndicator showIndicator={showIndicator} indicatorStyle={indicatorStyle}>
    <Icon {...icon} />
  </WithIndicator>
);
