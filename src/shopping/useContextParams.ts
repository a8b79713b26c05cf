import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useCurrentAddress } from '../addresses/useCurrentAddress';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { useGroceryStore } from '../stores/useGroceryStore';
import { padZip } from '../text/padZip';
import { getUserId } from '../user/userSelectors';
import { useCurrentContext } from './useCurrentContext';
import { useOrderParams } from './useOrderParams';

/** Who shops where, for what the customer does now: filling the cart, or editing an open order. */
export function useContextParams() {
  const user_id = useSelector(getUserId);
  const { zip_code } = useCurrentAddress();
  const { currentContext, isOrderContext } = useCurrentContext();
  const ofOrder = useOrderParams();
  const { store: ofCart } = useGroceryStore();
  const { metro_id, store_id, store_location_id } = isOrderContext ? ofOrder : ofCart;

  useEffect(() => {
    if (metro_id && store_id && store_location_id) return;
    crashReporter.notify(new Error('Context params came back as undefined'), {
      params: { metro_id, store_id, store_location_id, currentContext },
    });
  });

  return { metro_id, store_id, store_location_id, user_id, zip: padZip(zip_code) };
}
