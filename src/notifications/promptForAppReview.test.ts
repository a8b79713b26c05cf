import { deviceStorage } from '../platform/deviceStorage';
import { storeReview } from '../platform/storeReview';
import { promptForAppReview } from './promptForAppReview';

const KEY = 'APP_REVIEW:LAST_PROMPT_DATE';
const NOW = '2030-03-09T12:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
const request = jest.spyOn(storeReview, 'request');

beforeEach(() => {
  jest.setSystemTime(new Date(NOW));
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  request.mockReset().mockResolvedValue();
});

test.each([
  // rating, draw, last time -> is asked
  [5, 0.34, undefined, true],
  [4, 0.34, undefined, false],
  [5, 0.35, undefined, false],
  [5, 0.34, daysAgo(59.9), false],
  [5, 0.34, daysAgo(60), true],
])(
  'after a rating of %i, with a draw of %d, last asked %s: %p',
  async (rating, draw, last, isAsked) => {
    await deviceStorage.clear();
    if (last) await deviceStorage.setItem(KEY, JSON.stringify(last));
    await promptForAppReview(rating, () => draw);
    expect(request).toHaveBeenCalledTimes(isAsked ? 1 : 0);
    expect(await deviceStorage.getItem(KEY)).toBe(isAsked ? `"${NOW}"` : last ? `"${last}"` : null);
  },
);

test('a request that failed does not count as asked', async () => {
  await deviceStorage.clear();
  request.mockRejectedValue(new Error('no store'));
  await promptForAppReview(5, () => 0);
  expect(await deviceStorage.getItem(KEY)).toBeNull();
});
