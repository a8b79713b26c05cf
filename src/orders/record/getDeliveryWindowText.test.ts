import { getDeliveryWindowText } from './getDeliveryWindowText';

// June 5 in Chicago, June 6 in Tokyo.
const NOW = new Date('2024-06-05T20:00:00Z');
const inTokyo = (day: string, from: number, to: number) => ({
  time_start: `2024-${day}T${from}:00:00+09:00`,
  time_end: `2024-${day}T${to}:00:00+09:00`,
});

test.each([
  [inTokyo('06-06', 15, 17), 'Asia/Tokyo', '3-5 pm Today, Jun 6'],
  [inTokyo('06-07', 11, 13), 'Asia/Tokyo', '11\u00a0am-1 pm Tomorrow, Jun 7'],
  [inTokyo('06-06', 11, 13), 'America/Chicago', '9-11 pm Today, Jun 5'],
  [inTokyo('06-05', 10, 12), 'Asia/Tokyo', '10\u00a0am-12 pm Jun 5'],
  [inTokyo('07-05', 15, 17), 'Asia/Tokyo', '3-5 pm Jul 5'],
  [{ ...inTokyo('06-09', 15, 17), early_delivery: true }, 'Asia/Tokyo', '5 pm Jun 9'],
])('the window %j reads in %s "%s"', (order, zone, text) => {
  expect(getDeliveryWindowText(order, zone, NOW)).toEqual({
    window: /^.*m\b/.exec(text)![0],
    rescheduledToText: text,
  });
});

test('without a zone that is known, the clock is that of the device; without an end there is no window', () => {
  const at = (hour: number) => new Date(2024, 5, 5, hour).toISOString();
  const order = { time_start: at(9), time_end: at(10) };
  expect(getDeliveryWindowText(order, undefined)).toEqual({ window: '9-10 am' });
  expect(getDeliveryWindowText(order, 'Mars/Olympus').window).toBe('9-10 am');
  expect(getDeliveryWindowText({ ...order, time_end: null }, 'Asia/Tokyo')).toEqual({});
});
