import type { Id } from '../../../records/people';
import type { Pack } from '../../../shop/goods';
import type { Brand } from '../brands';
import type { Diet, Facts } from '../nutrition';

/** Products of one kind and maker, with what they have in common. */
export interface Aisle {
  category: Id;
  brand: Brand;
  /** None for what is sold loose. */
  pack?: Pack;
  /** The end of each description. */
  blurb: string;
  /** What is typical of their labels; none for what has no label. */
  facts?: Facts;
  diets?: Diet[];
  /** The size 'per lb' is sold by weight. */
  items: [name: string, motif: string, size: string, price: number, ingredients?: string][];
}
