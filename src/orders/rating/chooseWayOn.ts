interface RatingSituation {
  stars: number;
  hasItemIssue: boolean;
  isPreferred: boolean;
  isFeatureOn: boolean;
  isMarketingOn: boolean;
  wasMarketingSeen: boolean;
}

/** Where a rating leads, and whether it ends a pairing with the shopper. */
export function chooseWayOn({ stars, isPreferred, isFeatureOn, ...rest }: RatingSituation) {
  const isNewFavourite = stars === 5 && !isPreferred;
  const isRejected = isFeatureOn && stars <= 2;
  const to = <const Screen>(screen: Screen) => ({ screen, unpairs: isRejected });

  if (isNewFavourite && rest.isMarketingOn && !rest.wasMarketingSeen)
    return to('PreferredShopperMembership');
  if (isNewFavourite && isFeatureOn) return to('AddPreferredShopper');
  // An item's issue is reported on the order's screen.
  if (isRejected && !rest.hasItemIssue) return to('ShopperUnpaired');
  return to('Order');
}
