import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { dismissKeyboard, KeyboardAccessory } from '../../platform/keyboard';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import type { FieldHandle } from './FloatingLabelInput';

type Field = RefObject<Pick<FieldHandle, 'focus'> | null>;

interface InputAccessoryNavKeyboardProps {
  nativeID: string;
  /** In the order of the screen. Each names `accessoryIdOf(nativeID, place)` as its `inputAccessoryViewID`. */
  inputRefs: Field[];
  text?: string;
}

/** iOS gives a bar only to the first field that names it, so every field has its own. Places count from 1. */
export const accessoryIdOf = (nativeID: string, place: number) => `${nativeID}-${place}`;

/** The bar above the keyboard of iOS, whose number pads have no key that leads on. */
export const InputAccessoryNavKeyboard = ({
  nativeID,
  inputRefs,
  text = 'Done',
}: InputAccessoryNavKeyboardProps) =>
  inputRefs.map((_, i) => (
    <KeyboardAccessory key={i} nativeID={accessoryIdOf(nativeID, i + 1)}>
      <View pointerEvents="box-none" style={[cls('flx-row aic jcfe ph3'), BAR]}>
        <Step icon="chevron_up" label="Focus previous input" to={inputRefs[i - 1]} />
        <Step icon="chevron_down" label="Focus next input" to={inputRefs[i + 1]} />
        <Touchable aria-label={text} onPress={dismissKeyboard}>
          <Text style={cls('f_c2 IOS_BLUE')}>{text}</Text>
        </Touchable>
      </View>
    </KeyboardAccessory>
  ));

const Step = ({
  icon,
  label,
  to,
}: {
  icon: 'chevron_up' | 'chevron_down';
  label: string;
  to?: Field;
}) => (
  <Touchable
    aria-label={label}
    disabled={!to}
    style={cls('mr4')}
    onPress={() => to?.current?.focus()}
  >
    <Icon name={icon} size={24} color={to ? 'IOS_BLUE' : 'GREY_3'} />
  </Touchable>
);

const BAR = {
  paddingVertical: 12,
  backgroundColor: COLORS.BACKGROUND_IOS_GREY,
  borderTopWidth: StyleSheet.hairlineWidth,
  borderTopColor: COLORS.GREY_3,
};
