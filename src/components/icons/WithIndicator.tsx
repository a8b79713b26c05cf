import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { cls } from '../theme/classes';

/** A dot on the upper right corner of what it decorates: there is something new. */
export const WithIndicator = ({
  showIndicator = false,
  indicatorStyle,
  children,
}: {
  showIndicator?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}) =>
  showIndicator ? (
    <View>
      <View
        testID="tab-indicator"
        style={[cls('absolute ar-1 br8 bg-TEAL b--WHITE asfe'), DOT, indicatorStyle]}
      />
      {children}
    </View>
  ) : (
    children
  );
const DOT = { width: 12, height: 12, borderWidth: 2, right: -2.5, top: -4, zIndex: 10 };
