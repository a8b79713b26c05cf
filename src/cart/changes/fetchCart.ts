import { replaceEqualDeep } from '@tanstack/react-query';
import { request } from '../../net/fetchWithAuth';
import type { StoreParams } from '../../shopping/shopSelectors';
import { cartKey, getCart } from '../cartCache';
import type { CartRecord } from '../CartRecord';
import { type CartBody, handleCartResponse } from '../handleCartResponse';
import { readRequest } from './cartRequests';

/**
 * The cart as the server holds it now, with what other devices have made of it. A line of which it says nothing new
 * is the one that is shown, and so is not drawn again.
 */
export async function fetchCart(shop: StoreParams): Promise<CartRecord> {
  const cart = handleCartResponse(await request<CartBody>(readRequest(shop)));
  const shown = getCart(cartKey(shop)).products;
  const lines = Array.from(cart.products.values(), (line) =>
    replaceEqualDeep(shown.get(line.key), line),
  );
  return { ...cart, products: new Map(lines.map((line) => [line.key, line])) };
}
