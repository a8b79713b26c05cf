import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { cardBrandOf, nativeBrandOf } from './cardBrands';
import { expirationDateA11yLabel } from './expirationDate';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

/** "Visa 4242", "Ending in 4242" or "Apple Pay". */
export function paymentMethodName(method?: PaymentMethodRecord | null) {
  if (!method) return '';
  const native = nativeBrandOf(method);
  if (native) return native.name;
  const brand = cardBrandOf(method);
  const digits = method.last_4_digits ?? '';
  return brand ? `${brand.name} ${digits}` : format(TEXT.CREDIT_CARD_ENDING_IN, digits);
}

/** "Visa ending with 4242 expiring April of 2027" */
export function paymentMethodAccessibilityLabel(method?: PaymentMethodRecord | null) {
  if (!method) return 'No payment method selected';
  const native = nativeBrandOf(method);
  if (native) return native.name;
  const card = `${cardBrandOf(method)?.name ?? 'Payment method'} ending with ${method.last_4_digits ?? ''}`;
  return method.exp_date ? `${card} expiring ${expirationDateA11yLabel(method.exp_date)}` : card;
}
