import { useSelector } from 'react-redux';
import { useAddressesQuery } from '../../addresses/useAddressesQuery';
import { useCart } from '../../cart/useCart';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { RetryBox } from '../../components/feedback/RetryBox';
import { KEEPS_FOCUS } from '../../components/inputs/textBox';
import { useIsLasting } from '../../components/overlays/useIsLasting';
import { PageFooter } from '../../components/page/PageFooter';
import { cls } from '../../components/theme/classes';
import { getIsClipping } from '../../coupons/couponsSelectors';
import { getIsCancellingCurrentPlan } from '../../membership/membershipSelectors';
import { getIsPurchasingPack } from '../../membership/ppoPassesSelectors';
import { BuyWithNativeButton } from '../../payments/BuyWithNativeButton';
import { isNativePay } from '../../payments/nativePay';
import type { PaymentMethodRecord } from '../../payments/PaymentMethodRecord';
import { getIsSavingCard, getPaymentMethodsFetching } from '../../payments/paymentMethodsSelectors';
import { TEXT } from '../../text/TEXT';
import { getNewOrderPlacing, getPlacingStage, getPricingStage } from '../newOrderSelectors';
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
  const isSavingCard = useSelector(getIsSavingCard);
  const areCardsChanging = useSelector(getPaymentMethodsFetching);
  const isClipping = useSelector(getIsClipping);
  const isCancellingPlan = useSelector(getIsCancellingCurrentPlan);
  const isBuyingPasses = useSelector(getIsPurchasingPack); // it goes on when its sheet is closed
  const isOrderOnItsWay = useSelector(getNewOrderPlacing); // perhaps since an earlier visit
  const isReadingCart = useCart().isFetching;
  const addresses = useAddressesQuery();
  const isAddressKnown = !!state.circumstances.addressId;

  // The order can do without.
  const isSettling = areCardsChanging || isClipping || isCancellingPlan || isReadingCart;
  const isLasting = useIsLasting(isSettling);
  const isWaiting =
    isSavingCard ||
    (isSettling && !isLasting) ||
    isBuyingPasses ||
    isOrderOnItsWay ||
    (!isAddressKnown && addresses.isFetching);
  const isComplete = !!selectedCard && !!state.timeSlot && isAddressKnown;
  const isUnderWay = status === 'placing' || status === 'placed';
  const button = {
    // Leaving the promo field would bring another price between the mouse going down and coming up.
    ...KEEPS_FOCUS,
    disabled: status !== 'ready' || !isComplete || isWaiting || placing !== 'idle',
    isInProgress: isUnderWay || (isWaiting && !getIsValidatingPromo(state)),
    announceOnDisabledChange: true,
    onPress: onSubmit,
  };

  // Without the address no price is asked for.
  const isAddressLost = !isAddressKnown && !addresses.isFetching;
  const hasFailed = isAddressLost || (status === 'failed' && pricing === 'idle');
  function retry() {
    expectStrayTap(); // the box goes, and the tips may lie behind it
    if (isAddressLost) void addresses.refetch();
    else onRetry();
  }

  return (
    <PageFooter>
      {hasFailed && <RetryBox onRetry={retry} style={cls('mb3')} />}
      {isNativePay(selectedCard?.stripe_tokenization_method) ? (
        <BuyWithNativeButton {...button} />
      ) : (
        <PrimaryButton {...button} text={TEXT.VIEW_CHECKOUT_SUBMIT_ORDER} />
      )}
    </PageFooter>
  );
}
