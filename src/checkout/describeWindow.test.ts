import { describeWindow } from './describeWindow';

test.each([
  ['12/31/2026', 'Today, by 2 pm'],
  ['01/01/2027', 'Tomorrow, by 2 pm'],
  ['01/02/2027', '01/02/2027, by 2 pm'],
  ['12/30/2026', '12/30/2026, by 2 pm'],
])('late on New Year’s Eve a window of %s reads "%s"', (date, text) => {
  jest.setSystemTime(new Date(2026, 11, 31, 23, 30));
  expect(describeWindow({ date, description: 'By 2 pm' }, undefined)).toBe(text);
});

test.each([
  ['12/31/2030', 'America/Los_Angeles', 'Today'],
  ['01/01/2031', 'America/Los_Angeles', 'Tomorrow'],
  ['01/01/2031', 'America/New_York', 'Today'],
  ['01/02/2031', 'America/Los_Angeles', '01/02/2031'],
])('while the new year crosses the country, %s in %s is "%s"', (date, zone, day) => {
  jest.setSystemTime(new Date('2031-01-01T06:00:00Z'));
  expect(describeWindow({ date, description: 'By 3 pm' }, zone)).toBe(`${day}, by 3 pm`);
});
