import { deviceStorage } from '../platform/deviceStorage';

const PREFERRED_SHOPPER_MARKETING_VIEWED = 'preferredShopperMarketingViewed';

/** The page that presents preferred shoppers follows one five-star rating, and no later one. */
export const getDidViewPreferredShopperMarketing = async () =>
  (await deviceStorage.getItem(PREFERRED_SHOPPER_MARKETING_VIEWED)) === 'true';

export const setPreferredShopperMarketingViewed = () =>
  deviceStorage.setItem(PREFERRED_SHOPPER_MARKETING_VIEWED, 'true');
