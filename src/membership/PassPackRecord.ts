/** Passes on offer: a pack of single ones, or the unlimited pass. Every text is the server's. */
export interface PassPackRecord {
  id: number;
  quantity: number;
  totalCostCents: number;
  isUnlimited: boolean;
  /** In the list of packs. */
  lineItemTitle: string;
  lineItemSubtitle: string;
  lineItemValue: string;
  lineItemValueDescriptor: string;
  lineItemCallout?: string;
  /** While the purchase is reviewed. */
  purchaseTitle: string;
  purchaseSubtitle: string;
  purchaseValue: string;
  purchaseOriginalValue?: string;
  purchaseNotice?: string;
}
