import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from '../../../components/buttons/Touchable';
import { withHaptic } from '../../../components/buttons/withHaptic';
import { Svg } from '../../../components/pictures/Svg';
import { cls } from '../../../components/theme/classes';
import { type Color, COLORS } from '../../../components/theme/colors';

interface StepButtonProps extends Pick<TouchableProps, 'disabled' | 'onFocus' | 'onBlur'> {
  ref?: Ref<View>;
  label: string;
  icon: 'plus' | 'minus' | 'trash';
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
    // The pill's own grey: without a ground, a mouse would shade a square around it.
    <Touchable
      {...props}
      aria-label={label}
      onPress={withHaptic(onPress)}
      style={cls('br5 bg-GREY_1')}
    >
      {({ pressed }) => {
        const look = LOOKS[lookOf(props.disabled, isFilled, pressed)];
        return (
          <View style={[cls('min-w4 h4 aic jcc ba br5'), look.box]}>
            {children ?? <BoldIcon name={icon} color={look.icon} />}
          </View>
        );
      }}
    </Touchable>
  );
}

/** At this size the lines of the plain icons are one faint pixel: an outline gives them weight. */
const BoldIcon = ({ name, color }: { name: StepButtonProps['icon']; color: Color }) => (
  <Svg
    name={name}
    size={{ width: 16, height: 16 }}
    color={color}
    stroke={COLORS[color]}
    strokeWidth={name === 'trash' ? 6 : 16}
  />
);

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
