/** What a customer usually tips at checkout. */
export interface TipPreference {
  /** 1 to 3: a place among the tip options with "Other" first. -1: none. -2: no tip before delivery. */
  position: number;
  isPreTipAllowed: boolean;
}
