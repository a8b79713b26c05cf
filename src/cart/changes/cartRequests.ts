import { ENDPOINT } from '../../net/ENDPOINT';
import { DeleteConfig, GetConfig, PatchConfig, PostConfig } from '../../net/RequestConfig';
import { isProduct, requestText } from '../../products/productKinds';
import type { StoreParams } from '../../shopping/shopSelectors';
import type { BulkEntry } from '../addMultipleToCart';
import { type CartItem, toCustomItem } from '../CustomItem';
import type { CartBody } from '../handleCartResponse';

export const readRequest = (shop: StoreParams) =>
  GetConfig({
    endpoint: ENDPOINT.CART,
    params: { ...shop },
    normalize: (cart?: CartBody): CartBody => cart ?? {},
  });

interface Step {
  item: CartItem;
  /** What the line holds before. */
  held: number;
  qty: number;
  note: string;
  coupon_id?: string | null;
}
export function stepRequest(isAdd: boolean, { item, held, ...step }: Step) {
  const product = isProduct(item) ? { ...item, quantity: held } : toCustomItem(item, held, false);
  const payload = { product, ...step };
  return isAdd
    ? PostConfig({ endpoint: ENDPOINT.CART_ADD, payload })
    : DeleteConfig({ endpoint: ENDPOINT.CART_SUBTRACT, payload });
}

export const noteRequest = (line: CartItem, note: string) =>
  PatchConfig({
    endpoint: ENDPOINT.CART_UPDATE,
    payload: {
      product: isProduct(line) ? { id: line.id } : { name: requestText(line) },
      note,
      qty: line.quantity,
    },
  });

export const emptyRequest = () => DeleteConfig({ endpoint: ENDPOINT.CART_EMPTY });

export const bulkAddRequest = (products: BulkEntry[]) =>
  PostConfig({ endpoint: ENDPOINT.CART_BULK_ADD, payload: { products } });
