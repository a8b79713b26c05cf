import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { VerticalDividerLine } from '../components/layout/VerticalDividerLine';
import { TEXT } from '../text/TEXT';
import { getGooglePayCheckoutToggle } from '../user/featureTogglesSelectors';
import { AddCardRow } from './AddCardRow';
import { APPLE_PAY, GOOGLE_PAY, isApplePay, isGooglePay } from './nativePay';
import { PaymentMethodOption } from './PaymentMethodOption';
import type { PaymentMethodRecord } from './PaymentMethodRecord';
import { useIsApplePaySupported, useIsGooglePaySupported } from './useNativePaySupport';

interface PaymentSheetContentProps {
  paymentMethods: PaymentMethodRecord[];
  currentCard?: PaymentMethodRecord;
  onCardSelect: (method: PaymentMethodRecord) => void;
  onCreateNewCard: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the device can pay with, the given cards, and the way to a new one. */
export function PaymentSheetContent({
  paymentMethods,
  currentCard,
  onCardSelect,
  onCreateNewCard,
  style,
}: PaymentSheetContentProps) {
  const isGooglePayOn = useSelector(getGooglePayCheckoutToggle);
  const hasGooglePay = useIsGooglePaySupported() && isGooglePayOn;
  const hasApplePay = useIsApplePaySupported();
  const kind = currentCard?.stripe_tokenization_method;

  const option = (method: PaymentMethodRecord, selected: boolean) => (
    <Fragment key={method.id}>
      <VerticalDividerLine />
      <PaymentMethodOption paymentMethod={method} selected={selected} onPress={onCardSelect} />
    </Fragment>
  );
  return (
    <View style={style}>
      {hasGooglePay && option(GOOGLE_PAY, isGooglePay(kind))}
      {hasApplePay && option(APPLE_PAY, isApplePay(kind))}
      {paymentMethods.map((card) => option(card, card.id === currentCard?.id))}
      <VerticalDividerLine />
      <AddCardRow text={TEXT.PAYMENT_ACTION_SHEET_ADD_CARD} onPress={onCreateNewCard} />
    </View>
  );
}
