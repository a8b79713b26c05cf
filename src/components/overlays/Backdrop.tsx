import { use } from 'react';
import { Platform, Pressable, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { isStrayTap } from '../buttons/isStrayTap';
import { cls } from '../theme/classes';

const LAYER = Platform.select({ web: { willChange: 'opacity' } as object, default: {} });

/** The dimmed screen behind a sheet or a modal. */
export function Backdrop({
  style,
  onPress,
}: {
  style: AnimatedStyle<ViewStyle>;
  onPress: () => void;
}) {
  const screen = use(AccessibilityContext);
  return (
    <Animated.View style={[cls('absolute-fill bg-GREY_6'), LAYER, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={cls('absolute-fill')}
        onPress={(event) => isStrayTap(screen, event) || onPress()}
      />
    </Animated.View>
  );
}
