import type { PassPackRecord } from '../PassPackRecord';

/** A pack as the server sends it. */
export interface PassPackage {
  id: number;
  quantity: number;
  total_cost_cents: number;
  is_unlimited: boolean;
  active: boolean;
  text: {
    line_item_title: string;
    line_item_subtitle: string;
    line_item_value: string;
    line_item_value_descriptor: string;
    line_item_callout?: string;
    purchase_title: string;
    purchase_subtitle: string;
    purchase_value: string;
    purchase_original_value?: string;
    purchase_notice?: string;
  };
}

/** The packs that can be bought, in the server's order. */
export const normalizePacks = (packages?: PassPackage[] | null): PassPackRecord[] =>
  (packages ?? [])
    .filter(({ active }) => active)
    .map(({ id, quantity, total_cost_cents, is_unlimited, text }) => ({
      id,
      quantity,
      totalCostCents: total_cost_cents,
      isUnlimited: is_unlimited,
      lineItemTitle: text.line_item_title,
      lineItemSubtitle: text.line_item_subtitle,
      lineItemValue: text.line_item_value,
      lineItemValueDescriptor: text.line_item_value_descriptor,
      lineItemCallout: text.line_item_callout,
      purchaseTitle: text.purchase_title,
      purchaseSubtitle: text.purchase_subtitle,
      purchaseValue: text.purchase_value,
      purchaseOriginalValue: text.purchase_original_value,
      purchaseNotice: text.purchase_notice,
    }));
