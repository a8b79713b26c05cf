import { TEXT } from '../../text/TEXT';
import type { ShopperProfile } from './useShopperProfileQuery';

/** "Annie R." for a shopper who chose a name, else the name on the order, else "Your shopper". */
export function getShopperName(driverName?: string | null, profile?: ShopperProfile | null) {
  if (!profile?.chosen_name_entered || !profile.chosen_name) return driverName || TEXT.YOUR_SHOPPER;
  const [initial] = profile.last_name ?? '';
  return initial ? `${profile.chosen_name} ${initial}.` : profile.chosen_name;
}
