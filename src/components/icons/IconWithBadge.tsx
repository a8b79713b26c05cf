/*
 * Splits its props in two: the badge's go to `WithBadge`, the rest to the `Icon` inside it.
 */
import type { ComponentProps } from 'react';
import { Icon, type IconProps } from './Icon';
import { WithBadge } from './WithBadge';

export const IconWithBadge = ({
  badgeCount,
  badgeColor,
  ...icon
}: IconProps & Omit<ComponentProps<typeof WithBadge>, 'children'>) => (
  <WithBadge badgeCount={badgeCount} badgeColor={badgeColor}>
    <Icon {...icon} />
  </WithBadge>
);
