import type { PassPackRecord } from './PassPackRecord';

/** What the sheet of the passes is opened with. */
export interface PpoPacksParams {
  /** What the customer holds (also without it), the packs on offer, or the review of the unlimited pass. */
  initialState?: 'View' | 'Buy' | 'Unlimited';
  /** It interrupts the checkout: nothing is preselected, and one delivery at its fee is offered as well. */
  isFromCheckout?: boolean;
  /** Of that one delivery, in dollars. */
  deliveryFee?: number;
  shouldDefaultUnlimitedPlan?: boolean;
  /** Called after a purchase, once the sheet has gone; not if the customer has gone elsewhere meanwhile. */
  onPurchaseSuccess?: () => void;
  /** It belongs to the upgrade offer, where `currentSelectedPack` was chosen. */
  isPPOUpgradeTestParam?: boolean;
  currentSelectedPack?: PassPackRecord;
  /** Called after that, in any case. */
  onPurchaseSuccessPpoUpgrade?: () => void;
}
