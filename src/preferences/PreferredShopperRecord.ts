import { PREFERRED_SHOPPER_STATES } from '../config/constants';

/** One pairing of the customer with a shopper, as the server sends it. */
export interface PreferredShopperRecord {
  /** Of the pairing, not of the shopper. */
  id: number;
  shopper_id: number | string;
  name: string;
  shopper_image_url?: string | null;
  state: (typeof PREFERRED_SHOPPER_STATES)[keyof typeof PREFERRED_SHOPPER_STATES];
}

export interface PreferredShoppersPage {
  favorites: PreferredShopperRecord[];
  /** Pages count from 1. */
  pagination: { page: number; total_pages: number };
}

export const isPreferred = (
  pairing: PreferredShopperRecord | null | undefined,
): pairing is PreferredShopperRecord =>
  !!pairing && pairing.state !== PREFERRED_SHOPPER_STATES.REMOVED;
