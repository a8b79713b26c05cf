import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

interface StartCutTextProps {
  maxLines: number;
  children: ReactNode;
  style?: StyleProp<TextStyle>;
}

/** A text that loses its beginning where it is too long for its lines. */
export const StartCutText = ({ maxLines, style, ...props }: StartCutTextProps) => (
  <Text numberOfLines={maxLines} ellipsizeMode="head" {...props} style={[cls('flx-i'), style]} />
);
