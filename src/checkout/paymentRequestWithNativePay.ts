import { cardService, type NativePayItem } from '../platform/stand-ins/cardService';

/**
 * Asks the customer to authorise `total` dollars with the device's own payment, and gives its token.
 * Fails when they close the sheet. Either way the caller completes or cancels the payment.
 */
export const paymentRequestWithNativePay = (total: number | string, items: NativePayItem[]) =>
  cardService.openNativePay(
    {
      totalPrice: String(total),
      amount: String(total),
      currencyCode: 'USD',
      billingAddressRequired: true,
      requiredBillingAddressFields: ['postal_address'],
      shippingAddressRequired: false,
      phoneNumberRequired: false,
      lineItems: [],
    },
    items,
  );
