import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from '../../components/buttons/Touchable';
import { withHaptic } from '../../components/buttons/withHaptic';
import { Icon, type IconName } from '../../components/icons/Icon';
import { cls } from '../../components/theme/classes';

interface StepButtonProps extends Pick<TouchableProps, 'disabled' | 'onFocus' | 'onBlur'> {
  ref?: Ref<View>;
  label: string;
  icon: IconName;
  /** Strong while it stands alone, light beside a quantity. */
  isFilled?: boolean;
  onPress: () => void;
  /** In place of the icon. */
  children?: ReactNode;
}

/** The round plus or minus of a card. Every press counts, however quick. */
export function StepButton({
  label,
  icon,
  isFilled,
  onPress,
  children,
  ...props
}: StepButtonProps) {
  return (
    <Touchable {...props} aria-label={label} onPress={withHaptic(onPress)} style={cls('br5')}>
      {({ pressed }) => {
        const look = LOOKS[lookOf(props.disabled, isFilled, pressed)];
        return (
          <View style={[cls('min-w4 h4 aic jcc ba br5'), look.box]}>
            {children ?? <Icon name={icon} color={look.icon} />}
          </View>
        );
      }}
    </Touchable>
  );
}

const LOOKS = {
  disabled: { box: cls('b--GREY_3'), icon: 'GREY_4' },
  light: { box: cls('bg-TEAL_LIGHT b--TEAL_DARK'), icon: 'TEAL' },
  filled: { box: cls('bg-TEAL b--TEAL'), icon: 'WHITE' },
  filledPressed: { box: cls('bg-TEAL_DARK b--TEAL_DARK'), icon: 'WHITE' },
} as const;

function lookOf(isDisabled = false, isFilled = false, isPressed = false) {
  if (isDisabled) return 'disabled';
  if (isFilled && isPressed) return 'filledPressed';
  return isFilled || isPressed ? 'filled' : 'light';
}
