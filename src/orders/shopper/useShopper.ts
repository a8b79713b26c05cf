import { useGetPreferredShopper } from '../../preferences/preferredShopperQueries';
import { isPreferred } from '../../preferences/PreferredShopperRecord';
import type { OrderRecord } from '../OrderRecord';
import { useShopperName } from '../useShopperName';

/** The shopper of an order, as the customer sees them. */
export function useShopper({ driver }: Pick<OrderRecord, 'driver'>) {
  const names = useShopperName(driver?.id, driver?.name);
  const showBadge = isPreferred(useGetPreferredShopper(driver?.id).data);
  return {
    ...names,
    /** What `ShopperImage` takes. */
    picture: { source: { uri: driver?.image_url }, name: names.name, showBadge },
  };
}
