import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface SidewaysFrameProps {
  /** The one thing that scrolls. */
  children: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** The box around a sideways row. A finger needs nothing in it. */
export const SidewaysFrame = (props: SidewaysFrameProps) => <View {...props} />;
