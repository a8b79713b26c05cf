import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface SidewaysFrameProps {
  /** The one thing that scrolls. */
  children: ReactElement;
  style?: StyleProp<ViewStyle>;
  /** In a browser: a key has brought the focus to an item. */
  onKeyboardFocus?: () => void;
}

/** The box around a sideways row. A finger needs nothing in it. */
export const SidewaysFrame = ({ children, style }: SidewaysFrameProps) => (
  <View style={style}>{children}</View>
);
