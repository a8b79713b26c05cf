import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface TabProps {
  title?: string;
  subtitle?: string;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Given by `Tabs`: is this the page in view? */
  isActiveTab?: boolean;
  children?: ReactNode;
}

/** A page of `Tabs`. Its title stands in their header. */
export const Tab = ({ testID, style, children }: TabProps) => (
  <View testID={testID} style={style}>
    {children}
  </View>
);
