import { useSelector } from 'react-redux';
import { useCurrentAddress } from '../addresses/useCurrentAddress';
import { useCart } from '../cart/useCart';
import { getUseLargerDeliveryWindows } from '../user/featureTogglesSelectors';
import { useDeliveryWindowsQuery } from './useDeliveryWindowsQuery';

/** The windows in which the present cart can come to the present address. */
export function useCartWindowsQuery(options?: { enabled: boolean }) {
  const { id, utc_offset } = useCurrentAddress();
  const { products, containsAlcohol } = useCart();
  return useDeliveryWindowsQuery(
    {
      customer_address_id: id,
      contains_alcohol: containsAlcohol,
      order_line_count: products.size,
      utc_offset,
      useLargerDeliveryWindows: useSelector(getUseLargerDeliveryWindows),
    },
    options,
  );
}
