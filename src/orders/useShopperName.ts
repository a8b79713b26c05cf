import { TEXT } from '../text/TEXT';
import { getShopperName } from './shopper/getShopperName';
import { useShopperProfileQuery } from './shopper/useShopperProfileQuery';

/** `knownName` counts until the profile has come, and for a shopper who chose none. */
export function useShopperName(shopperId: number | undefined, knownName?: string | null) {
  const { data: profile } = useShopperProfileQuery(shopperId);
  const name = getShopperName(knownName, profile);
  const isNamed = name !== TEXT.YOUR_SHOPPER;
  return {
    profile,
    /** "Annie R.", or "Your shopper". */
    name,
    /** "Annie R.", or "your shopper". */
    nameInSentence: isNamed ? name : name.toLowerCase(),
    firstName: isNamed ? name.split(' ')[0] : undefined,
  };
}
