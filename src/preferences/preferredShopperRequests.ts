import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import type { PreferredShopperRecord, PreferredShoppersPage } from './PreferredShopperRecord';

const PAGE_SIZE = 10;

export async function getPreferredShoppers(page = 1) {
  const { body } = await fetchWithAuth<PreferredShoppersPage>(ENDPOINT.MEMBER_SHOPPER_FAVORITES, {
    params: { page, page_size: PAGE_SIZE },
  });
  return body;
}

/** The pairing with this shopper, a removed one too; else null. */
export async function getPreferredShopper(customerId?: number | null, shopperId?: number | null) {
  if (!customerId || !shopperId) return null;
  const path = fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITE, customerId, shopperId);
  const { body } = await fetchWithAuth<{ favorite?: PreferredShopperRecord }>(path);
  return body.favorite ?? null;
}

export async function addFavoriteShopper(customerId: number, shopperId?: number | null) {
  if (!shopperId) {
    const error = new Error('No shopper id detected');
    crashReporter.notify(error);
    throw error;
  }
  await fetchWithAuth(fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITES_ADD, customerId), {
    method: 'POST',
    body: JSON.stringify({ shopper_id: String(shopperId) }),
  });
}

export async function removeFavoriteShopper(customerId: number, pairingId: number) {
  const path = fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITES_REMOVE, customerId, pairingId);
  await fetchWithAuth(path, { method: 'PATCH' });
}
