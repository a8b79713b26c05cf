import { HABITS } from '../../../dev/backend/habits';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import { ENDPOINT } from '../../net/ENDPOINT';
import type { CompleteOrderRequest } from '../order/CompleteOrderRequest';
import { getOrderLinesFromCartProducts } from '../order/orderLines';
import { isOrderAsSent } from './isOrderAsSent';

const milk = {
  id: 10001,
  name: 'Milk',
  type: 'normal',
  quantity: 2,
  note: 'The blue cap',
  coupon_id: 'c-102',
};
const bananas = { id: 10002, name: 'Bananas', type: 'by weight', quantity: 1.2 };
const basil = { name: 'Basil', type: 'custom', isCustomProduct: true, quantity: 1 };
const linesOf = getOrderLinesFromCartProducts;

/** Tomorrow afternoon in Austin. */
const slot = (Math.floor(Date.now() / 86_400_000) + 1) * 24 + 21;
const start_time = new Date(slot * 3_600_000).toISOString();
const sent: CompleteOrderRequest = {
  customer_address_id: 2001,
  credit_card_id: 901,
  time_slot_id: slot,
  order_lines: linesOf([milk, bananas, basil]),
  order_delivery_type: 'standard',
  substitution_preference: 'contact_me',
  alcohol_terms_accepted: false,
  source: 'customer-ios',
  tip: 7.83,
  door_dropoff: true,
  early_delivery: false,
};

test.each([
  ['our', []],
  ['another', [...HABITS]],
])(
  'to %s server an order is known by what was sent, and not taken for what somebody else at home has ordered',
  async (_, habits) => {
    startWorld({ settings: { habits } });
    const ask = await askingAs('ana');
    const { body: placed } = await ask('POST', ENDPOINT.COMPLETE_NEW_ORDER, { ...sent });
    const isSent = (fields: Partial<CompleteOrderRequest>, from = start_time, store_id = 1) =>
      isOrderAsSent(placed, { ...sent, ...fields }, { start_time: from }, { store_id });
    expect(isSent({})).toBe(true);
    expect(isSent({ credit_card_id: undefined })).toBe(true);
    expect(isSent({}, placed.time_end)).toBe(false);
    expect(isSent({}, start_time, 2)).toBe(false);

    const others: Partial<CompleteOrderRequest>[] = [
      { tip: 5 },
      { customer_address_id: 2002 },
      { credit_card_id: 902 },
      { order_lines: linesOf([milk, bananas]) },
      { order_lines: linesOf([{ ...milk, quantity: 3 }, bananas, basil]) },
      { order_lines: linesOf([milk, bananas, { ...basil, name: 'Mint' }]) },
    ];
    for (const other of others) expect([other, isSent(other)]).toEqual([other, false]);
  },
);
