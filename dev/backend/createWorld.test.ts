import { createWorld } from './createWorld';
import { localTime } from './localTime';
import { advanceOrder } from './orders/advanceOrder';
import { orderRecord } from './orders/orderRecord';

afterEach(() => jest.restoreAllMocks());

const dayOf = (instant: string) => localTime(Date.parse(instant), 'America/Chicago').date;

// In 2026 clocks go forward on March 8 and back on November 1.
test.each([
  ['2026-06-30T23:30:00-05:00', '06/30', '07/01', '07/10'],
  ['2026-01-15T00:30:00-06:00', '01/15', '01/16', '01/25'],
  ['2026-03-06T23:30:00-06:00', '03/06', '03/07', '03/16'],
  ['2026-03-07T23:30:00-06:00', '03/07', '03/08', '03/17'],
  ['2026-10-31T00:30:00-05:00', '10/31', '11/01', '11/10'],
  ['2026-11-01T00:30:00-05:00', '11/01', '11/02', '11/11'],
])('the demo’s dates hold at %s', (now, ...days) => {
  const [today, tomorrow, inTenDays] = days.map((day) => `${day}/2026`);
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  const world = createWorld();
  const windowOf = (id: number) => orderRecord(world, world.orders[id]!).time_window;

  expect(windowOf(100219)).toBe('Tomorrow, 3-5pm');
  expect(dayOf(world.orders[100302]!.delivered_at!)).toBe(today);
  expect(dayOf(world.coupons['c-102']!.expired_at)).toBe(tomorrow);
  expect(dayOf(world.promotions[301]!.valid_through!)).toBe(tomorrow);
  expect(world.customers[1001]!.passes!.expiration).toBe(inTenDays);
  advanceOrder(world, 100219, 'rescheduled');
  expect(windowOf(100219)).toMatch(/\d, 3-5pm$/);
});
