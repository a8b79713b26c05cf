import { isPreferred } from '../preferences/PreferredShopperRecord';
import { useGetPreferredShopper } from '../preferences/preferredShopperQueries';
import { TEXT } from '../text/TEXT';
import { getShopperName } from './getShopperName';
import type { OrderRecord } from './OrderRecord';
import { useShopperProfileQuery } from './useShopperProfileQuery';

/** The shopper of an order, for a screen that asks about them. */
export function useShopper({ driver }: Pick<OrderRecord, 'driver'>) {
  const name = getShopperName(driver?.name, useShopperProfileQuery(driver?.id).data);
  const showBadge = isPreferred(useGetPreferredShopper(driver?.id).data);
  return {
    /** "Annie R.", or "your shopper". */
    nameInSentence: name === TEXT.YOUR_SHOPPER ? name.toLowerCase() : name,
    /** What `ShopperImage` takes. */
    picture: { source: { uri: driver?.image_url }, name, showBadge },
  };
}
