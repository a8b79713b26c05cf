/** What the shopper does about an item that is out of stock: one of SUBSTITUTION_OPTIONS. */
export interface SubstitutionOption {
  text: string;
  value: string;
  analyticsProperty: string;
  subText?: string;
}
