import { request } from '../../net/fetchWithAuth';
import type { StoreParams } from '../../shopping/shopSelectors';
import { type CartBody, handleCartResponse } from '../handleCartResponse';
import { readRequest } from './cartRequests';

/** The cart as the server holds it now, with what other devices have made of it. */
export const fetchCart = async (shop: StoreParams) =>
  handleCartResponse(await request<CartBody>(readRequest(shop)));
