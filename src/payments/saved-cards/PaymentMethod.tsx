import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { withHaptic } from '../../components/buttons/withHaptic';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { CreditCardImage } from '../CreditCardImage';
import { paymentMethodExpiration } from '../expirationDate';
import { paymentMethodAccessibilityLabel, paymentMethodName } from '../paymentMethodLabels';
import type { SavedCard } from '../PaymentMethodRecord';

export function PaymentMethod({
  paymentMethod,
  onDelete,
}: {
  paymentMethod: SavedCard;
  onDelete: (cardId: number) => void;
}) {
  const spoken = paymentMethodAccessibilityLabel(paymentMethod);
  const expiry = paymentMethodExpiration(paymentMethod);
  return (
    <View style={[cls('flx-row aic gutter'), { minHeight: 72 }]}>
      <View accessible role="group" aria-label={spoken} style={cls('flx-i flx-row aic')}>
        <CreditCardImage paymentMethod={paymentMethod} />
        <View style={cls('flx-i ph3')}>
          <Text style={cls('f_b1 GREY_9')}>{paymentMethodName(paymentMethod)}</Text>
          {!!expiry && <Text style={cls('f_b3 GREY_6')}>{expiry}</Text>}
        </View>
      </View>
      <PillButton
        text={TEXT.VIEW_PAYMENT_METHODS_DELETE_CARD}
        type={BUTTON_VARIANTS.SECONDARY}
        accessibilityLabel={`${TEXT.VIEW_PAYMENT_METHODS_DELETE_CARD} ${spoken}`}
        onPress={withHaptic(() => onDelete(paymentMethod.id))}
      />
    </View>
  );
}
