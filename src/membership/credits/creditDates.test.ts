import { formatEarnedDay, formatExpirationText } from './creditDates';

const NOW = Date.parse('2027-03-01T00:30:00Z');
beforeEach(() => jest.setSystemTime(NOW));

test.each([
  [24.9, 'expires today'],
  [25, 'expires in 1 day'],
  [60, 'expires in 3 days'],
  [168.9, 'expires in 7 days'],
  [169, 'expires 03/08/2027'],
])('with %s hours left a credit %s', (hours, phrase) => {
  expect(formatExpirationText(new Date(NOW + hours * 3_600_000).toISOString())).toBe(phrase);
});

test.each([undefined, null, 'soon'])('nothing is said of the expiration %s', (expiration) => {
  expect(formatExpirationText(expiration)).toBeUndefined();
});

test.each([
  ['2027-03-01T00:10:00Z', 'March 1st, 2027'],
  ['2027-03-22', 'March 22nd, 2027'],
  ['2027-03-13T23:50:00Z', 'March 13th, 2027'],
  ['2027-03-23T20:00:00-05:00', 'March 24th, 2027'],
  ['', undefined],
])('a credit of %s was earned on %s', (moment, day) => {
  expect(formatEarnedDay(moment)).toBe(day);
});
