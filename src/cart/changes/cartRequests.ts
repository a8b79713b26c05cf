import { ENDPOINT } from '../../net/ENDPOINT';
import { DeleteConfig, GetConfig, PatchConfig, PostConfig } from '../../net/RequestConfig';
import { isProduct, requestText } from '../../products/productKinds';
import type { StoreParams } from '../../shopping/shopSelectors';
import type { BulkEntry } from '../addMultipleToCart';
import { type CartItem, toCustomItem } from '../CustomItem';

export const readRequest = (shop: StoreParams) =>
  GetConfig({ endpoint: ENDPOINT.CART, params: { ...shop } });

interface Step {
  item: CartItem;
  /** What the line holds before. */
  held: number;
  qty: number;
  note: string;
}
export function stepRequest(isAdd: boolean, { item, held, qty, note }: Step) {
  const product = isProduct(item) ? { ...item, quantity: held } : toCustomItem(item, held, false);
  const payload = { product, qty, note, coupon_id: item.coupon_id };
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
