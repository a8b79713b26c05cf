import { timeSlots } from './timeSlots';

function days(now: string, hasAlcohol = false) {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  const starts: Record<string, string> = {};
  for (const { date, start, available } of timeSlots(undefined, 'America/Chicago', hasAlcohol))
    starts[date] = `${starts[date] ?? ''} ${available ? start : '-'}`.trim();
  return starts;
}
afterEach(() => jest.restoreAllMocks());

const WHOLE_DAY = '7am 8am 9am 10am 11am - 1pm 2pm 3pm 4pm 5pm 6pm 7pm 8pm';

test('six days keep their hours over a change of clocks, with two hours of notice and a full fourth day', () => {
  expect(days('2026-03-06T16:30:00-06:00')).toEqual({
    '03/06/2026': '- - 7pm 8pm',
    '03/07/2026': WHOLE_DAY,
    '03/08/2026': WHOLE_DAY,
    '03/09/2026': '- - - - - - - - - - - - - -',
    '03/10/2026': WHOLE_DAY,
    '03/11/2026': WHOLE_DAY,
  });
});

test('late at night today still counts as the first day; alcohol comes from ten', () => {
  const starts = days('2026-06-01T23:30:00-05:00', true);
  expect(Object.keys(starts).map((date) => date.slice(3, 5))).toEqual([
    '02',
    '03',
    '04',
    '05',
    '06',
  ]);
  expect(starts['06/02/2026']).toMatch(/^10am 11am - 1pm/);
  expect(starts['06/04/2026']).not.toContain('m');
});
