import type { ProductRecord } from '../products/ProductRecord';

/** The app's copy of the customer's cart at one store. */
export interface CartRecord {
  /** The lines by their `key`, in the server's order. */
  products: CartProducts;
  /** Dollars. */
  subtotal: number;
  /** Pieces; what is weighed out counts as one. */
  totalQuantity: number;
  containsAlcohol: boolean;
  isAlcoholOnly: boolean;
  is_healthy_choice_customer: boolean;
}
export type CartProducts = ReadonlyMap<ProductRecord['key'], ProductRecord>;

/** What stands for a cart until one is read. */
export const defaultState: CartRecord = {
  products: new Map(),
  subtotal: 0,
  totalQuantity: 0,
  containsAlcohol: false,
  isAlcoholOnly: false,
  is_healthy_choice_customer: false,
};
