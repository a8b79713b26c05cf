import { SHOPPER_TIP_TYPE } from '../analytics/vocabulary';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import type { ServerOrder } from '../orders/ServerOrder';
import { getCalculatedTipOptions } from './getCalculatedTipOptions';
import { getOrderSubtotalValue, getOrderTipValue } from './orderAmounts';
import type { TipOption } from './tip/TipOption';
import type { TipPreference } from './tip/TipPreference';

/** Normalised or not. */
type Order = Pick<ServerOrder, 'id' | 'driver' | 'display_values' | 'tip'>;
type Tip = number | '' | undefined;

/** What is known already. It never asks the server. */
export const getTipPreferenceData = (userId: number | undefined) =>
  queryClient.getQueryData<TipPreference>([QUERIES.TIP_PREFERENCE, userId]);

/** The tip is none of those that were suggested for this subtotal. */
function getIsOrderTipCustom(order?: Pick<Order, 'display_values'>) {
  const tip = Number(getOrderTipValue(order));
  const options = getCalculatedTipOptions(getOrderSubtotalValue(order), true);
  return !options.some(({ tipValue }) => tipValue === tip);
}

function describeTip(tip: Tip, isCustom: boolean) {
  if (!tip || tip < 0) return { value: null, type: null };
  return { value: tip, type: isCustom ? SHOPPER_TIP_TYPE.CUSTOM : SHOPPER_TIP_TYPE.RECOMMENDED };
}

function tipped(order: Order, source: string, tip: ReturnType<typeof describeTip>) {
  return {
    tip_type: tip.type,
    tip_value: tip.value,
    not_now_tip: tip.value === null,
    original_tip_source: source,
    order_id: order.id,
  };
}

function updated(order: Order, source: string, former: Tip, tip: ReturnType<typeof describeTip>) {
  return {
    existing_tip_value: former,
    new_tip_value: tip.value,
    new_tip_type: tip.type,
    tip_update_source: source,
    order_id: order.id,
  };
}

// Each of the four has its own word for "no shopper", and the reports rely on it.

export const buildShopperTippedAnalytics = (
  order: Order,
  source: string,
  isCustom = getIsOrderTipCustom(order),
) => ({
  shopper_id: order.driver?.id ?? null,
  ...tipped(order, source, describeTip(getOrderTipValue(order), isCustom)),
});

export const buildShopperTippedForOrderReceipt = (
  order: Order,
  source: string,
  isCustom: boolean,
) => ({
  ...(order.driver?.id !== undefined && { shopper_id: order.driver.id }),
  ...tipped(order, source, describeTip(order.tip, isCustom)),
});

export const buildShopperTipUpdatedAnalytics = (
  order: Order,
  source: string,
  formerTip: Tip,
  isCustom: boolean,
) => ({
  shopper_id: order.driver?.id ?? '',
  ...updated(order, source, formerTip, describeTip(getOrderTipValue(order), isCustom)),
});

export const buildShopperTipUpdatedForOrderReceipt = (
  order: Order,
  source: string,
  formerTip: Tip,
  isCustom: boolean,
) => ({
  shopper_id: order.driver?.id ?? null,
  ...updated(order, source, formerTip, describeTip(order.tip, isCustom)),
});

/** Which tip the customer's preference had chosen for them. `options` begin with "Other". */
export function buildDefaultTipTracking(
  isFirstOrder: boolean,
  position: number | undefined,
  customAmount: number | undefined,
  options: TipOption[],
): { default_tip_value?: number | null; default_tip_type: string } {
  if (position === undefined || position < 0 || position > 3)
    return { default_tip_value: null, default_tip_type: 'no_default' };
  const type = position === 0 ? SHOPPER_TIP_TYPE.CUSTOM : SHOPPER_TIP_TYPE.RECOMMENDED;
  return {
    default_tip_value: position === 0 ? customAmount : options[position]?.tipValue,
    default_tip_type: isFirstOrder ? 'first_default' : type,
  };
}
