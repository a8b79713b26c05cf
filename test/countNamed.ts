import { createWorld } from '../dev/backend/createWorld';
import { rangeOf } from '../dev/backend/shop/productRecord';

/** How many products of a demo store, Green Market unless said otherwise, a search for this part of their name finds. */
export const countNamed = (part: RegExp, store_id = 1) =>
  rangeOf(createWorld(), { store_id }).filter(({ name }) => part.test(name)).length;
