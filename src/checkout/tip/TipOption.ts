/** One square of the row of tips. */
export interface TipOption {
  /** "15%", or "Other" for the custom entry. A fixed amount has none. */
  percentage?: string;
  /** Dollars; 0 for "Not now". The custom entry has none. */
  tipValue?: number;
  isCustomTip: boolean;
}
