import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Touchable } from '../buttons/Touchable';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

interface SwitchProps {
  active: boolean;
  /** Without it there is only the picture: the row around it is the switch. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** On or off. The screen keeps `active`, so a press changes nothing by itself. */
export const Switch = ({ active, onPress, accessibilityLabel, testID }: SwitchProps) =>
  onPress ? (
    <Touchable
      role="switch"
      selected={active}
      aria-label={accessibilityLabel}
      testID={testID}
      style={cls('br3')}
      onPress={onPress}
    >
      <SwitchPicture active={active} />
    </Touchable>
  ) : (
    <SwitchPicture active={active} />
  );

function SwitchPicture({ active }: { active: boolean }) {
  const motion = { transitionDuration: useReducedMotion() ? 0 : 300 };
  return (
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
  );
}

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
