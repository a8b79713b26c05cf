import type { Order } from '../records/orders';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { KeptOrder, World } from '../world';
import { addressRecord } from './addresses';
import { logo } from './storeRecord';
import { windowText } from './windowText';

function orderRecord(world: World, order: KeptOrder): Order {
  const { customer_id: _, store_id, store_location_id, ...rest } = order;
  const store = world.stores[store_id]!;
  const { metro_id } = store.locations.find(({ id }) => id === store_location_id)!;
  const address = addressRecord(world, order.customer_address);
  const circular_image_url = logo(store);
  return {
    ...rest,
    time_window: windowText(order.time_start, order.time_end, address.timezone),
    store: {
      id: store_id,
      name: store.name,
      store_id,
      store_location_id,
      metro_id,
      circular_image_url,
    },
    store_name: store.name,
    circular_image_url,
    customer_address_id: address.id,
    customer_address: address,
    item_count: order.order_lines.length,
    image_urls: order.order_lines.map(({ requested_product: product }) =>
      'image_url' in product ? product.image_url : '',
    ),
  };
}

export function read(world: World, { customer, ids }: CustomerRequest) {
  const order = world.orders[Number(ids[0])];
  if (order?.customer_id !== customer.id) throw refuse(404);
  return orderRecord(world, order);
}
