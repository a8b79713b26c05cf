import { useSelector } from 'react-redux';
import { useCart } from '../../cart/useCart';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { RetryBox } from '../../components/feedback/RetryBox';
import { KEEPS_FOCUS } from '../../components/inputs/textBox';
import { PageFooter } from '../../components/page/PageFooter';
import { cls } from '../../components/theme/classes';
import { getIsClipping } from '../../coupons/couponsSelectors';
import { getIsPurchasingPack } from '../../membership/ppoPassesSelectors';
import { BuyWithNativeButton } from '../../payments/BuyWithNativeButton';
import { isNativePay } from '../../payments/nativePay';
import type { PaymentMethodRecord } from '../../payments/PaymentMethodRecord';
import { getPaymentMethodsFetching } from '../../payments/paymentMethodsSelectors';
import { TEXT } from '../../text/TEXT';
import { getPlacingStage, getPricingStage } from '../newOrderSelectors';
import { type CheckoutState, getIsValidatingPromo, getStatus } from './flow/CheckoutState';

interface CheckoutFooterProps {
  state: CheckoutState;
  selectedCard: PaymentMethodRecord | undefined;
  onRetry: () => void;
  onSubmit: () => void;
}

/** The button that places the order, which takes a press only while the price shown is the true one. */
export function CheckoutFooter({ state, selectedCard, onRetry, onSubmit }: CheckoutFooterProps) {
  const status = getStatus(state);
  const pricing = useSelector(getPricingStage);
  const placing = useSelector(getPlacingStage);
  const isSavingCard = useSelector(getPaymentMethodsFetching);
  const isClipping = useSelector(getIsClipping);
  const isBuyingPasses = useSelector(getIsPurchasingPack); // it goes on when its sheet is closed
  const isReadingCart = useCart().isFetching;

  const isWaiting =
    isSavingCard || isClipping || isBuyingPasses || isReadingCart || pricing === 'running';
  const isComplete = !!selectedCard && !!state.timeSlot && !!state.circumstances.addressId;
  const isUnderWay = status === 'placing' || status === 'placed';
  const button = {
    // Leaving the promo field would bring another price between the mouse going down and coming up.
    ...KEEPS_FOCUS,
    disabled: status !== 'ready' || !isComplete || isWaiting || placing !== 'idle',
    isInProgress: isUnderWay || (isWaiting && !getIsValidatingPromo(state)),
    announceOnDisabledChange: true,
    onPress: onSubmit,
  };

  function retry() {
    expectStrayTap(); // the box goes, and the tips may lie behind it
    onRetry();
  }

  return (
    <PageFooter>
      {status === 'failed' && pricing === 'idle' && <RetryBox onRetry={retry} style={cls('mb3')} />}
      {isNativePay(selectedCard?.stripe_tokenization_method) ? (
        <BuyWithNativeButton {...button} />
      ) : (
        <PrimaryButton {...button} text={TEXT.VIEW_CHECKOUT_SUBMIT_ORDER} />
      )}
    </PageFooter>
  );
}
