import { LinearGradient } from 'expo-linear-gradient';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

export interface FooterProps extends ViewProps {
  /** The content below shows through the footer's upper edge. */
  gradientView?: boolean;
  isFromActionSheet?: boolean;
}

const LEAST_ROOM = 16;
/** Of the room that a footer leaves to the system's own bar, a keyboard may cover so much. */
export const useSpareRoom = () => Math.max(0, useSafeAreaInsets().bottom - LEAST_ROOM);

/** What stays at the bottom of a page or a sheet, clear of the system's own bar. */
export function Footer({ gradientView, isFromActionSheet, children, ...others }: FooterProps) {
  const room = { paddingBottom: useSafeAreaInsets().bottom || LEAST_ROOM };
  if (gradientView) {
    return (
      <LinearGradient
        colors={[COLORS.TRANSPARENT, COLORS.OPAQUE_BACKGROUND, COLORS.WHITE]}
        locations={[0.01, 0.2, 0.5]}
        {...others}
        style={[cls('gutter aic'), room, others.style]}
      >
        {children}
      </LinearGradient>
    );
  }
  if (isFromActionSheet) {
    return (
      <View {...others} style={[cls('gutter layer_2'), room, others.style]}>
        {children}
      </View>
    );
  }
  return (
    <View style={[cls('gutter layer_2'), room]}>
      <View {...others}>{children}</View>
    </View>
  );
}
