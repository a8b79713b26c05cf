import { BUTTON_VARIANTS } from '../components/buttons/buttonLook';
import { PillButton } from '../components/buttons/PillButton';
import { TEXT } from '../text/TEXT';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

export interface PaymentMethodPillProps {
  method?: PaymentMethodRecord | null;
  disabled?: boolean;
  onPress: () => void;
}

/** Beside what pays: the way to something else, or to a first card. */
export function PaymentMethodPill({ method, ...props }: PaymentMethodPillProps) {
  const [text, spoken] = method
    ? [TEXT.PAYMENT_SUMMARY_PAYMENT_METHOD_EDIT, TEXT.PAYMENT_SUMMARY_PAYMENT_METHOD_EDIT_ARIA]
    : [TEXT.PAYMENT_SUMMARY_PAYMENT_METHOD_ADD, TEXT.PAYMENT_SUMMARY_PAYMENT_METHOD_ADD_ARIA];
  return (
    <PillButton
      {...props}
      type={BUTTON_VARIANTS.TERTIARY}
      text={text}
      accessibilityLabel={spoken}
    />
  );
}
