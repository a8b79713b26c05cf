import { requestText } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';

/** What can go into a cart: a product, or a special request, of which the `description` is enough. */
export type CartItem = Partial<ProductRecord>;

/** A special request on its way into the cart or the open order. */
export interface CustomItem {
  /** The request's; only an order is told. */
  id?: number;
  key: number | string;
  name: string;
  description: string;
  isCustomProduct: true;
  quantity: number;
}

export function toCustomItem(request: CartItem, quantity: number, isForOrder: boolean): CustomItem {
  const name = requestText(request);
  return {
    ...(isForOrder && { id: request.id }),
    key: request.id ?? name,
    name,
    description: name,
    isCustomProduct: true,
    quantity,
  };
}
