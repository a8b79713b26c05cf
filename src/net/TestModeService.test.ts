import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { AnalyticsService as Analytics } from '../analytics/AnalyticsService';
import type { TestModeService as Service } from './TestModeService';

/** The app starts anew, with what the device kept. */
function restart() {
  let service!: typeof Service, analytics!: typeof Analytics, told!: Record<string, unknown[][]>;
  jest.isolateModules(() => {
    service = require('./TestModeService').TestModeService;
    analytics = require('../analytics/AnalyticsService').AnalyticsService;
    told = require('../platform/stand-ins/told').told;
  });
  return { service, analytics, told };
}
beforeEach(() => AsyncStorage.clear());

test('it is off at first, outlives a restart once on, and silences analytics', async () => {
  const first = restart();
  expect(await first.service.getTestMode()).toBe(false);
  first.analytics.track('Link Clicked');
  expect(first.told.analytics).toHaveLength(1);
  first.service.setTestMode(true);

  const second = restart();
  expect(await second.service.getTestMode()).toBe(true);
  second.analytics.track('Link Clicked');
  expect(second.told.analytics).toBeUndefined();
});

test('storage is asked once, even when nothing lies there', async () => {
  const { service } = restart();
  const asked = jest.spyOn(AsyncStorage, 'getItem').mockClear();
  await Promise.all([service.getTestMode(), service.getTestMode()]);
  await service.getTestMode();
  expect(asked).toHaveBeenCalledTimes(1);
});

test('what is chosen during the first read wins over what was stored', async () => {
  await AsyncStorage.setItem('test_mode', 'true');
  const { service } = restart();
  const answer = service.getTestMode();
  service.setTestMode(false);
  expect(await answer).toBe(false);
});

test('whoever shows it follows it', async () => {
  await AsyncStorage.setItem('test_mode', 'true');
  const { TestModeService } = require('./TestModeService') as { TestModeService: typeof Service };
  const one = renderHook(() => TestModeService.useTestModeToggle());
  const other = renderHook(() => TestModeService.useTestModeToggle());
  await act(() => TestModeService.getTestMode());
  expect(other.result.current[0]).toBe(true);
  act(() => one.result.current[1](false));
  expect([one, other].map(({ result }) => result.current[0])).toEqual([false, false]);
});
