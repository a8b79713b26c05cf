import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getAvailableCreditCards } from '../../checkout/newOrderSelectors';
import { usePaymentMethod } from '../../checkout/usePaymentMethod';
import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { CHECKOUT_TYPE } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { PaymentSheetContent } from '../PaymentSheetContent';

/** The ways to pay for the order at checkout. It answers once, when it has gone. */
export function CheckoutPaymentMethodSheet() {
  const { params } = useRoute<RouteProp<Routes, 'CheckoutPaymentMethodSheet'>>();
  const cards = useSelector(getAvailableCreditCards);
  const current = usePaymentMethod(params?.selectedCard); // it may change while the sheet is open
  const sheet = useRef<ActionSheetHandle>(null);
  const title = useSetDefaultAccessibilityFocusRef();
  const isAnswered = useRef(false);

  async function answer(tell: () => void) {
    if (isAnswered.current) return; // the rows still take presses while the sheet closes
    isAnswered.current = true;
    await sheet.current?.close();
    tell();
  }
  return (
    <ActionSheet
      ref={sheet}
      header={
        <View ref={title}>
          <SheetTitle>{TEXT.PAYMENT_ACTION_SHEET_PAYMENT_METHOD}</SheetTitle>
        </View>
      }
    >
      <PaymentSheetContent
        paymentMethods={cards}
        currentCard={current}
        onCardSelect={(method) =>
          void answer(() => params?.selectionChanged(CHECKOUT_TYPE.PAYMENT_METHOD, method))
        }
        onCreateNewCard={() => void answer(() => params?.onAddNewPaymentMethod())}
      />
    </ActionSheet>
  );
}
