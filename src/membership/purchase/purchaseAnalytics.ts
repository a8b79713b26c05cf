import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MEMBERSHIP_EVENTS } from '../../analytics/vocabulary';
import { linkService } from '../../platform/stand-ins/linkService';
import type { PassPackRecord } from '../PassPackRecord';
import type { PassPurchase } from '../ppoPassesActions';

const planId = (pack: PassPackRecord) =>
  pack.isUnlimited ? 'UNLIMITED' : `PPO_${pack.quantity}_PACK`;

function packUserAcquiredAnalytics(pack: PassPackRecord, purchase: PassPurchase) {
  const id = pack.isUnlimited ? purchase.subscription?.id : purchase.id;
  return {
    subscription_id: id?.toString(), // a pack whose answer was lost has none
    is_ppo: true,
    is_trial: false,
    plan_id: planId(pack),
    package_id: String(pack.id),
  };
}

function packOrderCompletedAnalytics(pack: PassPackRecord, purchase: PassPurchase) {
  const total = pack.totalCostCents / 100;
  return {
    order_id: pack.isUnlimited ? purchase.subscription?.id : purchase.package_purchase_id,
    currency: 'USD',
    total,
    revenue: total,
    products: [
      {
        product_id: planId(pack),
        name: pack.isUnlimited ? 'Memberships' : 'Passes',
        price: total,
        quantity: pack.isUnlimited ? 1 : pack.quantity,
      },
    ],
  };
}

export function trackPurchase(pack: PassPackRecord, purchase: PassPurchase) {
  AnalyticsService.track(
    MEMBERSHIP_EVENTS.USER_ACQUIRED,
    packUserAcquiredAnalytics(pack, purchase),
  );
  linkService.logEvent('userAcquired');
  AnalyticsService.track(
    MEMBERSHIP_EVENTS.ORDER_COMPLETED,
    packOrderCompletedAnalytics(pack, purchase),
  );
}
