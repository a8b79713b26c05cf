import type { ProductRecord } from '../catalog/ProductRecord';

/** What the shopper is to do when a product is out of stock. Both fields are absent after a choice was deleted. */
export interface SubstitutePreference {
  /** The backup item. */
  substitute?: ProductRecord;
  doNotSub?: boolean;
}

/** By product id. A product without an entry has not been asked about. */
export type SubstitutePreferences = Record<number, SubstitutePreference>;

/** A backup item, or the wish for none. */
export type SubstituteChoice = ProductRecord | { do_not_sub: true };
