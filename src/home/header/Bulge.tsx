import { useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { Platform } from '../../platform/Platform';
import { SUBHEADER_HEIGHT, useScrollUpTo } from './useScrollShare';

/** Of its lowest point, at rest. */
const DEPTH = isTablet ? 40 : Platform(55, 53);
const DEEPEST = isTablet ? 2.5 : 2;
/** In screen widths, from end to end. */
const SPAN = 1.3;
const SPREAD = 25;
const PULLED_RESTING_GONE = [-SUBHEADER_HEIGHT, 0, SUBHEADER_HEIGHT];

/**
 * The curve that hangs from the header, behind the list. It is drawn once and then only stretched, which
 * gives the same shapes as a new path for each frame. On the white page, fading is blending to white.
 */
export function Bulge({ whiteness }: { whiteness: SharedValue<number> }) {
  const scrolled = useScrollUpTo(SUBHEADER_HEIGHT);
  const span = SPAN * useWindowDimensions().width;
  const shape = useAnimatedStyle(() => {
    const y = scrolled.get();
    const widest = (span + 2 * SPREAD) / span;
    // It goes on growing with a longer pull.
    const depth = Math.max(0, interpolate(y, PULLED_RESTING_GONE, [DEEPEST, 1, 0]));
    return {
      opacity: 1 - whiteness.get(),
      transform: [
        { scaleX: interpolate(y, PULLED_RESTING_GONE, [widest, 1, 1]) },
        { scaleY: depth },
      ],
    };
  });
  return (
    <View aria-hidden pointerEvents="none" style={[cls('absolute-fill aic ovh'), NO_SEAM]}>
      <Animated.View style={[{ transformOrigin: 'top' }, shape]}>
        <Svg width={span} height={DEPTH}>
          <Path d={`M0 0Q${span / 2} ${2 * DEPTH} ${span} 0Z`} fill={COLORS.TEAL} />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** The header's edge may lie between two pixels. */
const NO_SEAM = { top: -1 };
