import { useAddressesQuery } from '../../addresses/useAddressesQuery';
import type { OrderRecord } from '../OrderRecord';

/** The zone of an order's address, which the customer may have deleted since. */
export function useOrderTimeZone(order: Partial<OrderRecord> | undefined) {
  const saved = useAddressesQuery().data?.get(order?.customer_address_id ?? 0);
  return saved?.timezone || order?.customer_address?.timezone || undefined;
}
