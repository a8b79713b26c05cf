import { describeWindow } from './describeWindow';

test.each([
  ['12/31/2026', 'Today, by 2 pm'],
  ['01/01/2027', 'Tomorrow, by 2 pm'],
  ['01/02/2027', '01/02/2027, by 2 pm'],
  ['12/30/2026', '12/30/2026, by 2 pm'],
])('late on New Year’s Eve a window of %s reads "%s"', (date, text) => {
  jest.setSystemTime(new Date(2026, 11, 31, 23, 30));
  expect(describeWindow({ date, description: 'By 2 pm' })).toBe(text);
});
