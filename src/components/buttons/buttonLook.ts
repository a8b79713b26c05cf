import { cls, type Style } from '../theme/classes';
import type { Color } from '../theme/colors';

export const BUTTON_VARIANTS = {
  PRIMARY: 'primary',
  PURPLE: 'purple',
  PURPLE_SECONDARY: 'purple_secondary',
  TERTIARY: 'tertiary',
  SECONDARY: 'secondary',
  COUPON: 'coupon',
  COUPON_SECONDARY: 'coupon_secondary',
} as const;
type ButtonVariant = (typeof BUTTON_VARIANTS)[keyof typeof BUTTON_VARIANTS];

export const TEXT_BUTTON_VARIANTS = { PRIMARY: 'primary', SECONDARY: 'secondary' } as const;
export type TextButtonVariant = (typeof TEXT_BUTTON_VARIANTS)[keyof typeof TEXT_BUTTON_VARIANTS];

/** Background and border, with the colour of the text on it. */
type Look = [box: Style, text: Color];
const LOOKS: Record<ButtonVariant, { normal: Look; pressed: Look; disabled: Look }> = {
  primary: {
    normal: [cls('bg-TEAL'), 'WHITE'],
    pressed: [cls('bg-TEAL_DARK'), 'WHITE'],
    disabled: [cls('bg-TEAL_LIGHT'), 'WHITE'],
  },
  secondary: {
    normal: [cls('bg-WHITE ba b--GREY_8'), 'GREY_8'],
    pressed: [cls('bg-GREY_8 ba b--GREY_8'), 'WHITE'],
    disabled: [cls('bg-WHITE ba b--GREY_3'), 'GREY_3'],
  },
  tertiary: {
    normal: [cls('bg-WHITE ba b--TEAL'), 'TEAL'],
    pressed: [cls('bg-TEAL_DARK ba b--TEAL_DARK'), 'WHITE'],
    disabled: [cls('bg-WHITE ba b--TEAL_LIGHT'), 'TEAL_LIGHT'],
  },
  purple: {
    normal: [cls('bg-WHITE ba b--PURPLE_LIGHT'), 'PURPLE'],
    pressed: [cls('bg-PURPLE ba b--PURPLE'), 'WHITE'],
    disabled: [cls('bg-WHITE ba b--GREY_3'), 'PURPLE'],
  },
  purple_secondary: {
    normal: [cls('bg-PURPLE ba b--PURPLE'), 'WHITE'],
    pressed: [cls('bg-PURPLE_DARK ba b--PURPLE_DARK'), 'WHITE'],
    disabled: [cls('bg-PURPLE_LIGHT ba b--PURPLE_LIGHT'), 'WHITE'],
  },
  coupon: {
    normal: [cls('bg-ORANGE_6 ba b--ORANGE_6'), 'WHITE'],
    pressed: [cls('bg-ORANGE_DARK ba b--ORANGE_DARK'), 'WHITE'],
    disabled: [cls('bg-WHITE ba b--GREY_3'), 'GREY_3'],
  },
  coupon_secondary: {
    normal: [cls('bg-TRANSPARENT ba b--ORANGE_6'), 'ORANGE_6'],
    pressed: [cls('bg-ORANGE_DARK ba b--ORANGE_DARK'), 'WHITE'],
    disabled: [cls('bg-WHITE ba b--GREY_3'), 'ORANGE_6'],
  },
};

interface ButtonState {
  /** An unknown one looks like primary. */
  type?: string;
  disabled?: boolean | null;
  isPressed?: boolean;
}

export function buttonLook({ type = 'primary', disabled, isPressed }: ButtonState) {
  const looks = LOOKS[type as ButtonVariant] ?? LOOKS.primary;
  const [box, text] = disabled ? looks.disabled : isPressed ? looks.pressed : looks.normal;
  return { box, text };
}

/** The colour of a button that is nothing but its text. */
export function textButtonColor({ type, disabled, isPressed }: ButtonState): Color {
  if (type === 'secondary') return disabled ? 'GREY_3' : isPressed ? 'GREY_9' : 'GREY_6';
  return disabled ? 'TEAL_LIGHT' : isPressed ? 'TEAL_DARK' : 'TEAL';
}
