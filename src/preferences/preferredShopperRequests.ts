import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth, request } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import { GetConfig, PatchConfig, PostConfig } from '../net/RequestConfig';
import { sendChange } from '../net/settle';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import {
  isPreferred,
  type PreferredShopperRecord,
  type PreferredShoppersPage,
} from './PreferredShopperRecord';

const PAGE_SIZE = 10;
type Id = number | null | undefined;

export async function getPreferredShoppers(page = 1): Promise<PreferredShoppersPage> {
  const { body } = await fetchWithAuth<{
    favorites?: PreferredShopperRecord[] | null;
    pagination?: PreferredShoppersPage['pagination'];
  }>(ENDPOINT.MEMBER_SHOPPER_FAVORITES, { params: { page, page_size: PAGE_SIZE } });
  return {
    favorites: body.favorites ?? [],
    pagination: body.pagination ?? { page, total_pages: page },
  };
}

interface Pairing {
  favorite?: PreferredShopperRecord;
}
const pairingWith = (customerId: Id, shopperId: Id) =>
  GetConfig({
    endpoint: fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITE, `${customerId}`, `${shopperId}`),
  });

/** The pairing with this shopper, a removed one too; else null. */
export async function getPreferredShopper(customerId: Id, shopperId: Id) {
  if (!customerId || !shopperId) return null;
  const { body } = await request<Pairing>(pairingWith(customerId, shopperId));
  return body.favorite ?? null;
}

export async function addFavoriteShopper(customerId: number, shopperId: Id) {
  if (!shopperId) {
    const error = new Error('No shopper id detected');
    crashReporter.notify(error);
    throw error;
  }
  const endpoint = fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITES_ADD, customerId);
  await sendChange<unknown, Pairing>(
    PostConfig({ endpoint, payload: { shopper_id: String(shopperId) } }),
    {
      read: pairingWith(customerId, shopperId),
      find: ({ favorite }) => isPreferred(favorite) || undefined,
    },
  );
}

export async function removeFavoriteShopper(customerId: number, shopperId: Id, pairingId: number) {
  const endpoint = fillPath(ENDPOINT.MEMBER_SHOPPER_FAVORITES_REMOVE, customerId, pairingId);
  await sendChange<unknown, Pairing>(PatchConfig({ endpoint }), {
    read: pairingWith(customerId, shopperId),
    find: ({ favorite }) => !isPreferred(favorite) || undefined,
  });
}
