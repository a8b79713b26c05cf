import { analyticsClient } from '../platform/stand-ins/analyticsClient';
import { told } from '../platform/stand-ins/told';
import { AnalyticsService } from './AnalyticsService';
import { nameEvent } from './nameEvent';
import { PRODUCT_EVENTS, PRODUCT_SOURCES, USER_AUTH_TYPE } from './vocabulary';

beforeEach(() => {
  told.analytics = [];
  told.crashReporter = [];
});

test('a client that fails is reported, and nobody who tracks notices', async () => {
  const silent = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(analyticsClient, 'track').mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(analyticsClient, 'reset').mockImplementationOnce(() => {
    throw new Error('broken');
  });
  AnalyticsService.track('Link Clicked');
  AnalyticsService.reset();
  await jest.advanceTimersByTimeAsync(0);
  const reported = told.crashReporter!.map(([, error]) => (error as Error).message);
  expect(reported.sort()).toEqual(['broken', 'offline']);
  silent.mockRestore();
});

test('an event takes source and destination into its name', () => {
  AnalyticsService.track(nameEvent(PRODUCT_EVENTS.ADD, PRODUCT_SOURCES.BUY_AGAIN, 'Order'));
  AnalyticsService.track(nameEvent(PRODUCT_EVENTS.VIEWED, PRODUCT_SOURCES.SEASONAL));
  expect(told.analytics).toEqual([
    ['track', 'Buy Again Product Added To Order', {}],
    ['track', 'seasonal Product Viewed', {}],
  ]);
});

test('misspelt events and values, and secrets, do not compile', () => {
  const fromData: string = 'anything';
  AnalyticsService.track('Login Completed', { auth_source: USER_AUTH_TYPE.AUTH_SOURCE_APPLE });
  AnalyticsService.track('Login Completed', { auth_source: fromData, attempts: 2 });
  // @ts-expect-error
  AnalyticsService.track('Login Complete');
  // @ts-expect-error
  AnalyticsService.track(PRODUCT_EVENTS.ADD);
  // @ts-expect-error
  AnalyticsService.track('Login Completed', { auth_source: 'aple' });
  // @ts-expect-error
  AnalyticsService.track('Login Completed', { token: fromData });
});
