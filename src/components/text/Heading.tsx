import type { ComponentProps } from 'react';
import { cls } from '../theme/classes';
import { Text } from './Text';

/** `level` 1 names a screen, 2 a sheet or a section, 3 a part of either. */
export const Heading = ({
  level,
  style,
  ...props
}: ComponentProps<typeof Text> & { level: 1 | 2 | 3 }) => (
  <Text role="heading" aria-level={level} {...props} style={[FONTS[level], style]} />
);
const FONTS = { 1: cls('f_ft0 GREY_9'), 2: cls('f_ft2 GREY_9'), 3: cls('f_t2 GREY_9') };
