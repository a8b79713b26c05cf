import { isPreferred } from '../preferences/PreferredShopperRecord';
import { useGetPreferredShopper } from '../preferences/preferredShopperQueries';
import { TEXT } from '../text/TEXT';
import { getShopperName } from './getShopperName';
import type { OrderRecord } from './OrderRecord';
import { useShopperProfileQuery } from './useShopperProfileQuery';

/** The shopper of an order, as the customer sees them. */
export function useShopper({ driver }: Pick<OrderRecord, 'driver'>) {
  const { data: profile } = useShopperProfileQuery(driver?.id);
  const name = getShopperName(driver?.name, profile);
  const isNamed = name !== TEXT.YOUR_SHOPPER;
  const showBadge = isPreferred(useGetPreferredShopper(driver?.id).data);
  return {
    profile,
    firstName: isNamed ? name.split(' ')[0] : undefined,
    /** "Annie R.", or "your shopper". */
    nameInSentence: isNamed ? name : name.toLowerCase(),
    /** What `ShopperImage` takes. */
    picture: { source: { uri: driver?.image_url }, name, showBadge },
  };
}
