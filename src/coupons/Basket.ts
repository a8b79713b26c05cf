/** What coupons count for: the cart at a store location, or an open order. 0 while that is not known. */
export type Basket = `cart ${number}` | `order ${number}`;

export const isOrder = (basket: Basket) => basket.startsWith('order');
