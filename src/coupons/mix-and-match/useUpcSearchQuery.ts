/*
 * Asks the store for the products behind a coupon's UPC codes and caches the outcome for 15
 * minutes before it counts as stale. An answer passes through three steps: hits become product
 * records, repeats are dropped by product id, and the root product moves to the front.
 */
import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { request } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { PostConfig } from '../../net/RequestConfig';
import { normalizeProduct } from '../../products/normalizeProduct';
import type { ProductRecord } from '../../products/ProductRecord';
import type { ServerProduct } from '../../products/ServerProduct';
import { useContextParams } from '../../shopping/useContextParams';
import { uniqueBy } from '../../state/uniqueBy';

interface UpcSearch {
  items_upc12?: string[];
  coupon_id: string;
  /** The product that the customer came from. */
  rootProductId?: number;
}
interface Hit {
  product: ServerProduct;
}

const reduceUpcs = (upcs: string[]) => upcs.map((value) => ({ format: 'UPC_A', value }));

/**
 * `coupon_id` is spread last, so it replaces one that the server's product may carry.
 */
const reduceHits = ({ products, coupon_id }: { products: Hit[]; coupon_id: string }) =>
  products.map(({ product }) => normalizeProduct({ ...product, coupon_id }));

/**
 * Two filters keep the order within each part: with id 3, products 1, 2, 3 become 3, 1, 2. An id
 * that is undefined or not among them changes nothing.
 */
const moveToFront = (products: ProductRecord[], id?: number) => [
  ...products.filter((product) => product.id === id),
  ...products.filter((product) => product.id !== id),
];

/** The products of a coupon that the store has. */
export function useUpcSearchQuery({ items_upc12, coupon_id, rootProductId }: UpcSearch) {
  // Goes into both the query key and the payload, so another place is asked anew and does not
  // reuse these products.
  const place = useContextParams();
  const upcs = reduceUpcs(items_upc12 ?? []);
  return useQuery({
    queryKey: [QUERIES.UPC_SEARCH, { ...place, coupon_id, upcs, rootProductId }],
    queryFn: async () => {
      const payload = { barcodes: upcs, ...place };
      const { body } = await request<{ hits?: Hit[] } | undefined>(
        PostConfig({ endpoint: ENDPOINT.BARCODE_BULK_SEARCH, payload }),
      );
      // Missing hits count as none, so such an answer is a success with an empty list, not an
      // error.
      const found = reduceHits({ products: body?.hits ?? [], coupon_id });
      const distinct = uniqueBy(found, ({ id }) => id);
      return { products: moveToFront(distinct, rootProductId) };
    },
    enabled: Boolean(place.store_location_id),
    staleTime: 15 * TIME_IN_MILLISECONDS.MINUTE,
  });
}
