import { crashReporter } from '../../platform/stand-ins/crashReporter';
import type { ServerTimeSlot } from '../TimeSlot';
import { getEarliestDeliveryTime } from './getEarliestDeliveryTime';
import { getWideDeliveryWindows } from './getWideDeliveryWindows';
import { isEarlyTimeSlot } from './isEarlyTimeSlot';
import { normalizeDeliveryWindowArray } from './normalizeDeliveryWindowArray';

/** Days whose windows begin at 1 pm, "o" for an open one and "x" for a full one. Day 2's third has the id 23. */
const slotsOf = (...days: string[]) =>
  normalizeDeliveryWindowArray(
    days.flatMap((marks, day) =>
      marks.split('').map((mark, i): ServerTimeSlot => ({
        time_slot_id: (day + 1) * 10 + i + 1,
        date: `01/0${day + 1}/2027`,
        available: mark === 'o',
        start_time: `at ${i + 1}`,
        end_time: `at ${i + 2}`,
        start: `${i + 1}pm`,
        end: `${i + 2}PM`,
      })),
    ),
  );

test.each<[rule: string, days: string[], wide: string[]]>([
  ['a day begins at its first open window', ['xoooo'], ['12 By 4 pm', '14 4 pm to 6 pm']],
  ['only the first day has a "By"', ['oo', 'xoo'], ['11 By 3 pm', '22 2 pm to 4 pm']],
  ['a full first day goes, and its "By" with it', ['xx', 'oo'], ['21 1 pm to 3 pm']],
  ['a pair is booked by its open half', ['oxxo'], ['11 By 3 pm', '14 3 pm to 5 pm']],
  ['a pair of full ones is full', ['ooxx'], ['11 By 3 pm', '13 3 pm to 5 pm, full']],
  ['no pair reaches into the next day', ['o', 'o'], ['11 1 pm to 2 pm', '21 1 pm to 2 pm']],
])('wide windows: %s', (_rule, days, wide) =>
  expect(
    getWideDeliveryWindows(slotsOf(...days)).map(
      (slot) => `${slot.time_slot_id} ${slot.description}${slot.available ? '' : ', full'}`,
    ),
  ).toEqual(wide),
);

test('a wide window spans both halves and says that it is one; a window left over does not', () =>
  expect(getWideDeliveryWindows(slotsOf('ooo'))).toMatchObject([
    { start_time: 'at 1', end_time: 'at 3', extendedWindow: true, isDayFirstWindow: true },
    { start_time: 'at 3', end_time: 'at 4', extendedWindow: false, isDayFirstWindow: false },
  ]));

test.each<[start: string, isEarly: boolean, reports: number]>([
  ['8:30 AM', true, 0],
  ['9 am', false, 0],
  ['12 am', false, 0],
  ['7 pm', false, 0],
  ['am', true, 1],
  ['', true, 1],
])('a window from "%s" is early: %s', (start, isEarly, reports) => {
  const notify = jest.spyOn(crashReporter, 'notify').mockImplementation(NOOP);
  expect(isEarlyTimeSlot({ ...slotsOf('o')[0]!, start })).toBe(isEarly);
  expect(notify).toHaveBeenCalledTimes(reports);
  notify.mockRestore();
});

test.each<[timeInTokyo: string, daysAhead: number, earliest: string]>([
  ['00:10', 0, '8 am'],
  ['07:40', 0, '8 am'],
  ['08:00', 0, '9 am'], // still the 14th in Europe and America
  ['11:59', 0, '12 pm'],
  ['14:20', 0, '3 pm'],
  ['23:10', 0, '12 am'],
  ['14:20', 1, '8 am'],
])('at %s at the address, an order for %d days ahead may come from %s', (time, ahead, earliest) => {
  const now = new Date(`2027-01-15T${time}:00+09:00`);
  const date = `01/${15 + ahead}/2027`;
  expect(getEarliestDeliveryTime(date, 'Asia/Tokyo', now)).toBe(earliest);
});

test('an address whose zone is unknown goes by the device’s clock', () => {
  const now = new Date(2027, 0, 15, 14, 20);
  expect(getEarliestDeliveryTime('01/15/2027', 'Central Time', now)).toBe('3 pm');
});
