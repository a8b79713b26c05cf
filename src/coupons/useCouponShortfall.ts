import { useState } from 'react';
import { roundQuantity } from '../products/quantities';
import type { CouponRecord } from './CouponRecord';

/** How many of a product a coupon still needs, given the `quantity` of it that the cart or the open order holds. */
export function useCouponShortfall(
  { applied_product_quantity: needed = 0, active = 0 }: Partial<CouponRecord>,
  quantity: number,
) {
  // The server's count at the last press, and the quantity that made up for the rest.
  const [added, setAdded] = useState<{ active: number; quantity: number }>();
  if (added && added.active !== active) setAdded(undefined);

  // The server's count knows the other products, but lags behind this one's line.
  const isBeingCounted = added && quantity >= added.quantity;
  const missing = isBeingCounted ? 0 : roundQuantity(needed - Math.max(active, quantity));
  return {
    missing: Math.max(0, missing),
    /** Nothing is missing from now on, unless the server counts otherwise or the products are taken back. */
    markAsAdded: () => setAdded({ active, quantity: roundQuantity(quantity + missing) }),
  };
}
