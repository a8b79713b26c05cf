import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { KeyboardAccessory } from '../../platform/keyboard';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { cls } from '../theme/classes';

/** A screen's main button, once more above the keyboard of iOS. Give it what the button in the footer gets. */
export const InputAccessoryButton = (props: ComponentProps<typeof PrimaryButton>) => (
  <KeyboardAccessory>
    <View style={cls('gutter aic layer_2')}>
      <PrimaryButton {...props} />
    </View>
  </KeyboardAccessory>
);
