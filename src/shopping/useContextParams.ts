import { useEffect } from 'react';
import { useAddressesQuery } from '../addresses/useAddressesQuery';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { useCurrentContext } from './useCurrentContext';
import { useShop } from './useShop';

/** `useShop` for screens that cannot do without: what is missing is reported. */
export function useContextParams() {
  const { currentContext } = useCurrentContext();
  const shop = useShop();
  const { data: addresses } = useAddressesQuery();
  const { metro_id, store_id, store_location_id } = shop;

  useEffect(() => {
    // Where an order is picked up, only its address tells.
    if (!addresses || (metro_id && store_id && store_location_id)) return;
    crashReporter.notify(new Error('Context params came back as undefined'), {
      params: { metro_id, store_id, store_location_id, currentContext },
    });
  });
  return shop;
}
