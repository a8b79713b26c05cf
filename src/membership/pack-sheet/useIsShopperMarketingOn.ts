import { useGetOldrinFeatureToggles } from '../../user/useGetOldrinFeatureToggles';

/** Whether this metro is told that members get their favorite shoppers first. */
export const useIsShopperMarketingOn = () =>
  Boolean(
    useGetOldrinFeatureToggles().data?.preferred_shopper?.preferred_shopper_marketing_enabled,
  );
