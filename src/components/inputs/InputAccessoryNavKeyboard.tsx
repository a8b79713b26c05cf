import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { dismissKeyboard, KeyboardAccessory } from '../../platform/keyboard';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { Touchable } from '../Touchable';
import type { FieldHandle } from './FloatingLabelInput';

interface InputAccessoryNavKeyboardProps {
  /** The fields name it as their `inputAccessoryViewID`. */
  nativeID: string;
  /** In the order of the screen. */
  inputRefs?: RefObject<Pick<FieldHandle, 'focus'> | null>[];
  /** Which field has the focus, counted from 1. */
  activeInput?: number;
  text?: string;
}

/** The bar above the keyboard of iOS, whose number pads have no key that leads on. */
export const InputAccessoryNavKeyboard = ({
  nativeID,
  inputRefs = [],
  activeInput = 1,
  text = 'Done',
}: InputAccessoryNavKeyboardProps) => (
  <KeyboardAccessory nativeID={nativeID}>
    <View pointerEvents="box-none" style={[cls('flx-row aic jcfe ph3'), BAR]}>
      <Step
        icon="chevron_up"
        label="Focus previous input"
        disabled={activeInput === 1}
        onPress={() => inputRefs[activeInput - 2]?.current?.focus()}
      />
      <Step
        icon="chevron_down"
        label="Focus next input"
        disabled={activeInput === inputRefs.length}
        onPress={() => inputRefs[activeInput]?.current?.focus()}
      />
      <Touchable aria-label={text} onPress={dismissKeyboard}>
        <Text style={cls('f_c2 IOS_BLUE')}>{text}</Text>
      </Touchable>
    </View>
  </KeyboardAccessory>
);

const Step = ({
  icon,
  label,
  disabled,
  onPress,
}: {
  icon: 'chevron_up' | 'chevron_down';
  label: string;
  disabled: boolean;
  onPress: () => void;
}) => (
  <Touchable aria-label={label} disabled={disabled} style={cls('mr4')} onPress={onPress}>
    <Icon name={icon} size={24} color={disabled ? 'GREY_3' : 'IOS_BLUE'} />
  </Touchable>
);

const BAR = {
  paddingVertical: 12,
  backgroundColor: COLORS.BACKGROUND_IOS_GREY,
  borderTopWidth: StyleSheet.hairlineWidth,
  borderTopColor: COLORS.GREY_3,
};
