import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PaymentMethodRecord } from '../../../payments/PaymentMethodRecord';
import { appState } from '../../../platform/appState';
import { subscribeToAction } from '../../../state/actionListeners';
import { COUPONS } from '../../../state/actionTypes';
import { useGroceryStore } from '../../../stores/useGroceryStore';
import { createOrder, fetchOrderNotes } from '../../newOrderActions';
import { getPricingStage } from '../../newOrderSelectors';
import { getPriceInputs } from './CheckoutState';
import { pricingBody } from './orderBodies';
import { getAppliedPromotion } from './promoCodes';
import type { CheckoutFlow } from './useCheckoutFlow';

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

  // Coupons and credits count without being named in the request, and another tab can change them too.
  useEffect(
    () => subscribeToAction(COUPONS.COUPON_CLIP_SUCCESS, () => flow.send({ type: 'saved' })),
    [flow],
  );
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') flow.send({ type: 'returned' });
      }),
    [flow],
  );
}
