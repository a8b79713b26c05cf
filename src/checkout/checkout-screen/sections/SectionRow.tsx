import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Icon } from '../../../components/icons/Icon';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import type { CHECKOUT_TYPE } from '../../../config/constants';

/** The parts of an order that are changed on a screen or a sheet of their own. */
export type CheckoutSection = (typeof CHECKOUT_TYPE)[
  | 'DELIVERY_WINDOW'
  | 'INSTRUCTION'
  | 'PAYMENT_METHOD'
  | 'SUBSTITUTION'];

interface SectionRowProps {
  title: ReactNode;
  /** What is chosen. */
  children: ReactNode;
  /** The parts of what a screen reader says. */
  spoken: (string | undefined)[];
  onPress: () => void;
}

export const SectionRow = ({ title, children, spoken, onPress }: SectionRowProps) => (
  <Touchable
    aria-label={spoken.filter(Boolean).join(', ')}
    onPress={useOneShot(onPress)}
    style={[cls('flx-row aic gutter'), { minHeight: 80 }]}
  >
    <View style={cls('flx-i mr2')}>
      <Text style={cls('f_c1 GREY_9')}>{title}</Text>
      {children}
    </View>
    <Icon name="chevron_right" size={24} color="GREY_6" />
  </Touchable>
);
