import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PaymentMethodRecord } from '../../../payments/PaymentMethodRecord';
import { appState } from '../../../platform/appState';
import { subscribeToAction } from '../../../state/actionListeners';
import { COUPONS, MEMBERSHIP, PAYMENT_METHODS, PPO_PASSES } from '../../../state/actionTypes';
import { useGroceryStore } from '../../../stores/useGroceryStore';
import { createOrder, fetchOrderNotes } from '../../newOrderActions';
import { getPricingStage } from '../../newOrderSelectors';
import { getPriceInputs } from './CheckoutState';
import { pricingBody } from './orderBodies';
import { getAppliedPromotion } from './promoCodes';
import type { CheckoutFlow } from './useCheckoutFlow';

/** A price counts these without their being named in its request. The sheet of passes can add a card, too. */
const SAVES = [
  COUPONS.COUPON_CLIP_SUCCESS,
  MEMBERSHIP.MEMBERSHIP_CANCEL_SUCCESS,
  MEMBERSHIP.MEMBERSHIP_CANCEL_FAILURE, // perhaps cancelled all the same
  PAYMENT_METHODS.CREATE_PAYMENT_METHOD_SUCCESS,
  PPO_PASSES.PPO_PASSES_PURCHASE_SUCCESS,
];

/** While `isWanted`, asks for the price of the present inputs as soon as no other pricing runs. */
export function usePricing(
  flow: CheckoutFlow,
  isWanted: boolean,
  method: PaymentMethodRecord | undefined,
) {
  const dispatch = useDispatch();
  const { store, isPickup } = useGroceryStore();
  const isIdle = useSelector(getPricingStage) === 'idle';

  const price = useEffectEvent(() => {
    if (!flow.send({ type: 'pricingBegan' })) return;
    dispatch(fetchOrderNotes());
    dispatch(
      createOrder(
        pricingBody(getPriceInputs(flow.getState()), { store, isPickup, method }),
        (order) => flow.send({ type: 'priced', isCodeApplied: !!getAppliedPromotion(order) }),
        (reason) => flow.send({ type: reason === 'failed' ? 'pricingFailed' : 'pricingDropped' }),
      ),
    );
  });
  useEffect(() => {
    if (isWanted && isIdle) price();
  }, [isWanted, isIdle]);

  useEffect(() => {
    const ends = SAVES.map((type) => subscribeToAction(type, () => flow.send({ type: 'saved' })));
    return () => ends.forEach((end) => end());
  }, [flow]);
  // Another tab may have changed coupons, credits or cards meanwhile.
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') flow.send({ type: 'returned' });
      }),
    [flow],
  );
}
