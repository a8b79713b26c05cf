import type { StyleProp, ViewStyle } from 'react-native';
import { ICONS } from '../components/icons/ICONS';
import { VectorImage } from '../components/pictures/VectorImage';
import { cardBrandOf, nativeBrandOf } from './cardBrands';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

export function CreditCardImage({
  paymentMethod,
  style,
}: {
  paymentMethod?: PaymentMethodRecord | null;
  style?: StyleProp<ViewStyle>;
}) {
  const brand = paymentMethod && (nativeBrandOf(paymentMethod) ?? cardBrandOf(paymentMethod));
  return <VectorImage name={brand?.picture ?? ICONS.CARD_DEFAULT} size={40} style={style} />;
}
