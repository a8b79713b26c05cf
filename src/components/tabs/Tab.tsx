import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RING_INSIDE } from '../theme/RING_INSIDE';

export interface TabProps {
  title?: string;
  subtitle?: string;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Given by `Tabs`: is this the page in view? */
  isActiveTab?: boolean;
  /** For a page without controls among others: the keyboard stops at the page itself. */
  isTabStop?: boolean;
  children?: ReactNode;
}

/** A page of `Tabs`. Its title stands in their header. */
export const Tab = ({ title, isTabStop, testID, style, children }: TabProps) => (
  <View
    {...(isTabStop && { role: 'tabpanel', 'aria-label': title, tabIndex: 0 })}
    testID={testID}
    style={[isTabStop && RING_INSIDE, style]}
  >
    {children}
  </View>
);
/** The pager cuts off a focus ring that lies around a page. */
