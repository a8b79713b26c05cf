import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { useCurrentAddress } from '../../../addresses/useCurrentAddress';
import { useCart } from '../../../cart/useCart';
import { hasCurrentPlan } from '../../../membership/membershipSelectors';
import { getPPOPassesBalance } from '../../../membership/ppoPassesSelectors';
import { getCalculatedTipOptions } from '../../getCalculatedTipOptions';
import { getNewOrderSubmitResponse } from '../../newOrderSelectors';
import { getOrderLinesFromCartProducts } from '../../order/orderLines';
import { getOrderSubtotalValue } from '../../orderAmounts';
import type { TimeSlot } from '../../TimeSlot';
import { useTipPreferenceQuery } from '../../tip/useTipPreferenceQuery';
import { type CheckoutEvent, checkoutReducer } from './checkoutReducer';
import { beginCheckout, type CheckoutState, type Circumstances } from './CheckoutState';

export type CheckoutFlow = ReturnType<typeof createFlow>;

/**
 * The state of one visit to checkout. It is kept outside of React, so that a second press and the callback
 * of a sheet meet the state of their own moment, not that of a render.
 */
export function useCheckoutFlow(timeSlot: TimeSlot | undefined) {
  const circumstances = useCircumstances();
  const [flow] = useState(() => createFlow(beginCheckout(circumstances, timeSlot)));
  useLayoutEffect(() => void flow.send({ type: 'circumstancesRead', circumstances }));
  return [useSyncExternalStore(flow.subscribe, flow.getState), flow] as const;
}

function createFlow(state: CheckoutState) {
  const listeners = new Set<() => void>();
  return {
    getState: () => state,
    /** Says whether the event was taken. */
    send: (event: CheckoutEvent) => {
      const before = state;
      state = checkoutReducer(before, event);
      if (state === before) return false;
      for (const listener of listeners) listener();
      return true;
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

function useCircumstances(): Circumstances {
  const { order } = useSelector(getNewOrderSubmitResponse);
  const { data: preference } = useTipPreferenceQuery();
  return {
    lines: getOrderLinesFromCartProducts(useCart().products),
    addressId: useCurrentAddress().id,
    passes: useSelector(getPPOPassesBalance) ?? 0,
    hasPlan: useSelector(hasCurrentPlan),
    isTipAllowed: preference?.isPreTipAllowed ?? false,
    preferredTip: getPreferredTip(preference?.position, getOrderSubtotalValue(order)),
  };
}

/** The highest suggestion is never chosen for anybody. */
function getPreferredTip(position: number | undefined, subtotal: number) {
  if (position !== 1 && position !== 2) return null;
  return getCalculatedTipOptions(subtotal, true)[position]?.tipValue ?? null;
}
