/*
 * Draws a sliding switch whose look follows `active` alone: the prop picks the track's colour and
 * the knob's offset, and style transitions carry both from the old value to the new. A press only
 * calls `onPress`, so nothing moves until the parent passes the other value.
 */
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { cls } from './theme/classes';
import { COLORS } from './theme/colors';
import { Touchable } from './Touchable';

interface SwitchProps {
  active: boolean;
  onPress: () => void;
  /** Without one, the row around it speaks for it. */
  accessibilityLabel?: string;
  testID?: string;
}

/** On or off. The screen keeps `active`, so a press changes nothing by itself. */
export function Switch({ active, onPress, accessibilityLabel, testID }: SwitchProps) {
  // Track and knob share this, so colour and slide end together; with reduced motion both jump.
  const motion = { transitionDuration: useReducedMotion() ? 0 : 300 };
  return (
    <Touchable
      role="switch"
      selected={active}
      aria-label={accessibilityLabel}
      testID={testID}
      style={cls('br3')}
      onPress={onPress}
    >
      <Animated.View
        style={[
          cls('pa1 br3 ovh'),
          TRACK,
          motion,
          { backgroundColor: COLORS[active ? 'TEAL' : 'GREY_3'] },
        ]}
      >
        <Animated.View
          style={[
            cls('br3 bg-WHITE'),
            KNOB,
            motion,
            { transform: [{ translateX: active ? TRAVEL : 0 }] },
          ]}
        />
      </Animated.View>
    </Touchable>
  );
}

/**
 * The 24 wide knob leaves 28 of the track's 52; a travel of 20 keeps 8 for both sides together.
 */
const TRAVEL = 20;
const TRACK = {
  width: 52,
  height: 32,
  transitionProperty: 'backgroundColor',
  transitionTimingFunction: 'ease-in-out',
} as const;
const KNOB = {
  width: 24,
  height: 24,
  transitionProperty: 'transform',
  transitionTimingFunction: 'ease-in-out',
} as const;
