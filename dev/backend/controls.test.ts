import { control } from './controls';
import { createWorld } from './createWorld';

const ADVANCE = 'POST /control/orders/100218/advance';

test.each([
  ['POST /control/world', { name: 'reday' }],
  ['POST /control/faults', { match: 'USERS', status: 500 }],
  ['POST /control/faults', { match: 'USER PACH', status: 500 }],
  ['POST /control/faults', { match: 'USER', status: 50 }],
  [ADVANCE, { to: 'ready for pickup' }],
])('a slip in %s %j is refused, so that no test passes by it', (line, body) => {
  expect(() => control(createWorld(), line, { query: {}, body })).toThrow('422');
});

test('an order moves on through every status on its way, and no further than its end', () => {
  const world = createWorld();
  const order = world.orders[100218]!;
  const advance = (to?: string) => control(world, ADVANCE, { query: {}, body: { to } });

  advance();
  expect(order).toMatchObject({ status: 'claimed', editable: true, driver: { id: 31 } });
  const { time_start } = order;
  advance('rescheduled');
  expect(order.status).toBe('claimed');
  expect(Date.parse(order.time_start)).toBeGreaterThan(Date.parse(time_start));

  advance('delivered');
  expect(order).toMatchObject({
    editable: false,
    mask_phone_number: expect.any(String),
    order_lines: [{ actual_qty: 1 }, { actual_qty: 2 }, { actual_qty: 1, actual_total: 14 }],
    tippable: true,
    shopper_rating: { rateable: true },
  });
  expect(() => advance('cancelled')).toThrow('422');
});
