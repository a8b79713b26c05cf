import type { OrderRecord } from '../../OrderRecord';
import { getStatusText } from './getStatusText';

const ON_DEVICE = new Date(2024, 5, 5, 16, 5).toISOString();
const ORDER = {
  id: 1,
  driver: { name: 'Theo' },
  customer_address: {
    street1: '1 Elm St',
    street2: 'Apt 2',
    zip_code: '1',
    timezone: 'Asia/Tokyo',
  },
  delivered_at: ON_DEVICE,
  cancelled_at: ON_DEVICE,
};
const ON_THE_WAY = 'They’ll text when they’re on the way.';

test.each<[string, Partial<OrderRecord>, string]>([
  ['creating by admin', {}, 'Your shopper will text you when they start your order.'],
  ['claimed', {}, 'Theo is your shopper. They will text you when they start your order.'],
  ['claimed', { driver: {} }, 'Your shopper will text you when they start your order.'],
  ['processed', {}, `Theo will deliver between 3-5 pm. ${ON_THE_WAY}`],
  ['processed', { early_delivery: true }, `Theo will deliver by 3-5 pm. ${ON_THE_WAY}`],
  [
    'processed',
    { shop_only: true },
    'Meet Theo at the store between 3-5 pm to pick up your order.',
  ],
  [
    'ready for pickup',
    { driver: {} },
    'Meet your shopper at the store between 3-5 pm to pick up your order.',
  ],
  ['delivered', {}, 'Theo delivered to 1 Elm St Apt 2 on Jun 05, 2024, 4:05 PM.'],
  ['delivered', { shop_only: true }, 'Picked up at 1 Elm St Apt 2 on Jun 05, 2024, 4:05 PM.'],
  ['delivered', { delivered_at: null }, ''],
  ['abandoned', {}, 'Your order was cancelled on Jun. 05, 2024.'],
  ['returned', { cancelled_at: null }, ''],
])('an order that is %s with %j reads "%s"', (status, fields, text) =>
  expect(getStatusText({ ...ORDER, status, ...fields }, '3-5 pm')).toBe(text),
);
