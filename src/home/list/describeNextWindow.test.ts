import { describeNextWindow } from './describeNextWindow';

test.each([
  ['12/31/2030', 'America/Los_Angeles', 'Today'],
  ['01/01/2031', 'America/Los_Angeles', 'Tomorrow'],
  ['01/01/2031', 'America/New_York', 'Today'],
  ['01/02/2031', 'America/Los_Angeles', '01/02/2031'],
])('while the new year crosses the country, %s in %s is "%s"', (date, zone, day) => {
  jest.setSystemTime(new Date('2031-01-01T06:00:00Z'));
  expect(describeNextWindow({ date, description: 'By 3 pm' }, zone)).toBe(`${day}, by 3 pm`);
});
