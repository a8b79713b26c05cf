import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PrimaryButton } from '../../../components/buttons/PrimaryButton';
import { cls } from '../../../components/theme/classes';
import { ReferralShare } from '../../../membership/ReferralShare';
import { PaymentSummary } from '../../../payments/PaymentSummary';
import { TEXT } from '../../../text/TEXT';
import type { OrderRecord } from '../../OrderRecord';
import { ORDER_FOOTER } from '../../parts/receiptTestIds';
import { isOrderFinished } from '../../record/orderStatuses';
import { openOrderHelp } from '../openOrderHelp';
import { OrderSectionHeader } from '../OrderSectionHeader';
import { DeliveryDetails } from './DeliveryDetails';

interface OrderFooterProps {
  order: OrderRecord;
  phoneNumber: string;
  cancelOrder: () => void;
  isCancelling: boolean;
}

/** The details of an order under way, or what a finished one cost; then the ways to help and out of it. */
export const OrderFooter = ({
  order,
  phoneNumber,
  cancelOrder,
  isCancelling,
}: OrderFooterProps) => (
  <View style={cls('pb4')}>
    {isOrderFinished(order.status) ? (
      <>
        <OrderSectionHeader text={TEXT.RECEIPT_PAYMENT_SUMMARY} />
        <PaymentSummary order={order} paymentMethod={order.paymentMethod} />
      </>
    ) : (
      <>
        <OrderSectionHeader
          text={order.shop_only ? TEXT.RECEIPT_PICKUP_DETAILS : TEXT.RECEIPT_DELIVERY_DETAILS}
        />
        <DeliveryDetails order={order} phoneNumber={phoneNumber} />
      </>
    )}
    <ReferralShare />
    <View style={cls('gutter-h')}>
      <PrimaryButton
        text={TEXT.GET_HELP}
        type={BUTTON_VARIANTS.TERTIARY}
        testID={ORDER_FOOTER.ORDER_FOOTER_HELP_BUTTON}
        onPress={() => openOrderHelp('get_help')}
        style={cls('mt3')}
      />
      {order.editable && (
        <PrimaryButton
          text={TEXT.CANCEL_ORDER}
          type={BUTTON_VARIANTS.SECONDARY}
          isInProgress={isCancelling}
          onPress={cancelOrder}
          style={cls('mt3')}
        />
      )}
    </View>
  </View>
);
