import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { getArePassesKnown, getLacksPasses } from '../../../membership/ppoPassesSelectors';
import { NavigationService } from '../../../navigation/NavigationService';
import { getNewOrderSubmitResponse, getPlacingStage } from '../../newOrderSelectors';
import { getIsOrderDeliveryFree, getOrderDeliveryFee } from '../../orderAmounts';
import type { CheckoutState } from './CheckoutState';

/** Offers passes, once a visit, to those who pay for this delivery. Says whether the customer is one of them. */
export function usePassOffer({ progress }: CheckoutState) {
  const { order } = useSelector(getNewOrderSubmitResponse);
  const isKnown = useSelector(getArePassesKnown);
  const hasZeroPacksBalance = useSelector(getLacksPasses) && !getIsOrderDeliveryFree(order);

  const isPriced = !!order.display_values; // the offer names the fee
  const isFocused = useIsFocused();
  const hasShownPPO = useRef(false);
  const isPlacing = useSelector(getPlacingStage) !== 'idle' || !!progress;
  const offer = useEffectEvent(() => {
    if (!hasZeroPacksBalance || hasShownPPO.current || isPlacing) return;
    hasShownPPO.current = true;
    NavigationService.push('PpoPacksActionSheetOrModal', {
      initialState: 'Buy',
      isFromCheckout: true,
      deliveryFee: getOrderDeliveryFee(order),
    });
  });
  useEffect(() => {
    if (isFocused && isPriced && isKnown) offer();
  }, [isFocused, isPriced, isKnown]);
  return hasZeroPacksBalance;
}
