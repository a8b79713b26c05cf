import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import type { ProductRecord } from '../products/ProductRecord';
import type { ServerProduct } from '../products/ServerProduct';
import type { OrderLineRecord, OrderRecord } from './OrderRecord';

/** An order as the server sends it. One that is normalised already fits too. */
export interface ServerOrder extends Omit<OrderRecord, 'status' | 'driver' | 'order_lines'> {
  /** An order that is only priced has none. */
  status?: string;
  driver?: OrderRecord['driver'] | null;
  image_urls?: string[] | null;
  available_credit_cards?: PaymentMethodRecord[];
  order_lines?: ServerOrderLine[] | null;
}

type Rebuilt =
  | 'requested_product'
  | 'requested_qty'
  | 'actual_product'
  | 'actual_qty'
  | 'actual_total';
export interface ServerOrderLine extends Omit<OrderLineRecord, Rebuilt> {
  requested_product: LineProduct;
  requested_qty: number | string;
  actual_product?: LineProduct | null;
  actual_qty?: number | string | null;
  /** Written out by some servers: "$3.49". */
  actual_total?: number | string | null;
}

/** A special request has an `id` and a `description`, and nothing else. */
export type LineProduct = (ServerProduct & { id?: number }) | ProductRecord;
