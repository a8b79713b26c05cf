import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import { PPO_PASSES } from '../state/actionTypes';
import type { PassPackRecord } from './PassPackRecord';

export interface PassBalance {
  balance: number;
  /** MM/dd/yyyy, when some of the passes lapse. */
  expiration?: string;
}
export interface PassOffer {
  packs: PassPackRecord[];
  /** The credit for unused passes that comes with the unlimited one. */
  upgradeCreditCents: number;
  /** Truthy while packs are discounted. */
  discounted_packs?: unknown;
}
/** What the server answers to a purchase: the first two for a pack, the last for the unlimited pass. */
export interface PassPurchase {
  id?: number;
  package_purchase_id?: number;
  subscription?: { id: string | number };
}

export type PpoPassesAction =
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_REQUEST }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS; payload: PassBalance }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_FAILURE; payload: { error: unknown } }
  | { type: typeof PPO_PASSES.PPO_PASSES_PACKS_REQUEST }
  | { type: typeof PPO_PASSES.PPO_PASSES_PACKS_SUCCESS; payload: PassOffer }
  | { type: typeof PPO_PASSES.PPO_PASSES_PACKS_FAILURE; payload: { error: unknown } }
  | {
      type: typeof PPO_PASSES.PPO_PASSES_PURCHASE_REQUEST;
      payload: {
        /** Without either of the two the purchase fails. */
        paymentMethod?: PaymentMethodRecord;
        pack?: PassPackRecord;
        showToast: boolean;
        isPPOUpgradeTestParam?: boolean;
      };
    }
  | {
      type: typeof PPO_PASSES.PPO_PASSES_PURCHASE_SUCCESS;
      payload: { purchase: PassPurchase; pack: PassPackRecord };
    }
  | { type: typeof PPO_PASSES.PPO_PASSES_PURCHASE_FAILURE; payload: { error: unknown } }
  | { type: typeof PPO_PASSES.PPO_UPGRADE_PURCHASE };

export const fetchDeliveryPassBalance = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_BALANCE_REQUEST,
});
export const fetchDeliveryPassPacks = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_PACKS_REQUEST,
});
export const purchasePpoPack = (
  paymentMethod: PaymentMethodRecord | undefined,
  pack: PassPackRecord | undefined,
  showToast = true,
  isPPOUpgradeTestParam?: boolean,
): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_PURCHASE_REQUEST,
  payload: { paymentMethod, pack, showToast, isPPOUpgradeTestParam },
});
/** The screens of the upgrade have closed after a purchase. */
export const purchasePpoUpgradePack = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_UPGRADE_PURCHASE,
});
