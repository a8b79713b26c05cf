import { View } from 'react-native';
import type { TouchableProps } from '../components/buttons/Touchable';
import { TouchableBackgroundOverlay } from '../components/buttons/TouchableBackgroundOverlay';
import { SelectedIndicator } from '../components/choices/SelectedIndicator';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { CreditCardImage } from './CreditCardImage';
import { expirationDate, splitDate } from './expirationDate';
import { isNativePay } from './nativePay';
import { paymentMethodAccessibilityLabel, paymentMethodName } from './paymentMethodLabels';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

interface PaymentMethodOptionProps extends Omit<TouchableProps, 'children' | 'onPress'> {
  paymentMethod: PaymentMethodRecord;
  onPress: (paymentMethod: PaymentMethodRecord) => void;
}

/** One of the ways to pay that the customer chooses from. */
export function PaymentMethodOption({
  paymentMethod,
  onPress,
  selected = false,
  style,
  ...props
}: PaymentMethodOptionProps) {
  const { stripe_tokenization_method, last_4_digits, exp_date } = paymentMethod;
  const hasName = isNativePay(stripe_tokenization_method) || !!last_4_digits;
  return (
    <TouchableBackgroundOverlay
      role="radio"
      aria-label={hasName ? paymentMethodAccessibilityLabel(paymentMethod) : ''}
      {...props}
      selected={selected}
      style={[cls('flx-row aic gutter'), { minHeight: 72 }, style]}
      onPress={() => onPress(paymentMethod)}
    >
      <CreditCardImage paymentMethod={paymentMethod} />
      <View style={cls('flx-i ph3')}>
        {hasName && <Text style={cls('f_b1 GREY_9')}>{paymentMethodName(paymentMethod)}</Text>}
        {!!exp_date && <Text style={cls('f_b3 GREY_6')}>{expiryLine(exp_date)}</Text>}
      </View>
      <SelectedIndicator selected={selected} name={ICONS.RADIO_SELECTED_FILL} />
    </TouchableBackgroundOverlay>
  );
}

const expiryLine = (date: string) =>
  splitDate(date) ? format(TEXT.CREDIT_CARD_EXP, expirationDate(date)) : date;
