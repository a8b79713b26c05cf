import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { CreditCardImage } from '../CreditCardImage';
import { isApplePay, isGooglePay } from '../nativePay';
import { PaymentMethodPill } from '../PaymentMethodPill';
import type { PaymentMethodRecord } from '../PaymentMethodRecord';

/** The method that pays; with `onEdit`, the way to another. */
export function PaymentSummaryHeader({
  paymentMethod,
  onEdit,
}: {
  paymentMethod?: PaymentMethodRecord | null;
  onEdit?: () => void;
}) {
  return (
    <View style={cls('flx-row aic jcsb gutter-v')}>
      <CreditCardImage paymentMethod={paymentMethod} />
      <Text style={[cls('f_b1 GREY_9'), onEdit && cls('flx-i ph3')]}>
        {paymentMethod && nameOf(paymentMethod)}
      </Text>
      {onEdit && <PaymentMethodPill method={paymentMethod} onPress={onEdit} />}
    </View>
  );
}

function nameOf({ stripe_tokenization_method: kind, last_4_digits }: PaymentMethodRecord) {
  if (isGooglePay(kind)) return TEXT.PAYMENT_SUMMARY_GOOGLE_PAY;
  if (isApplePay(kind)) return TEXT.PAYMENT_SUMMARY_APPLE_PAY;
  return last_4_digits ? format(TEXT.PAYMENT_SUMMARY_ENDING_IN, last_4_digits) : '';
}
