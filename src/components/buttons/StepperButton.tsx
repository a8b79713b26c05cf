/*
 * Draws a bordered square with an icon, in colours that follow its state. It has no `useOneShot`,
 * unlike the action buttons, so quick presses in a row all reach `onPress`.
 */
import { Icon, type IconName } from '../icons/Icon';
import { cls } from '../theme/classes';
import { Touchable, type TouchableProps } from './Touchable';
import { usePressed } from './usePressed';
import { withHaptic } from './withHaptic';

/** The square at either end of a stepper. Every press counts. */
export function StepperButton({ icon, onPress, ...props }: TouchableProps & { icon: IconName }) {
  const [isPressed, follow] = usePressed();
  // Disabled is asked first: the press that reaches a limit may disable the button while the
  // finger is still on it.
  const look = LOOKS[props.disabled ? 'disabled' : isPressed ? 'pressed' : 'normal'];
  return (
    <Touchable
      {...props}
      {...follow}
      onPress={withHaptic(onPress)}
      style={[cls('aic jcc ba br2'), SQUARE, look.box]}
    >
      <Icon name={icon} size={24} color={look.icon} />
    </Touchable>
  );
}

const SQUARE = { width: 48, height: 48 };
const LOOKS = {
  normal: { box: cls('bg-TEAL_LIGHT b--TEAL_DARK'), icon: 'TEAL_DARK' },
  pressed: { box: cls('bg-TEAL b--TEAL'), icon: 'WHITE' },
  disabled: { box: cls('bg-TEAL_LIGHT b--TEAL_LIGHT'), icon: 'WHITE' },
} as const;
