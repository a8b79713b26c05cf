import { useSyncExternalStore } from 'react';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { deviceStorage } from '../platform/deviceStorage';

const KEY = 'test_mode';
/** Unknown until it was read or set. */
let isTestMode: boolean | undefined;
let reading: Promise<void> | undefined;
const listeners = new Set<() => void>();

function apply(value: boolean) {
  isTestMode = value;
  if (value) AnalyticsService.disable();
  else AnalyticsService.enable();
  for (const listener of listeners) listener();
}

/** What was never stored or cannot be read is off. */
async function read() {
  const stored = await deviceStorage.getItem(KEY).catch(() => null);
  if (isTestMode === undefined) apply(stored === 'true'); // else it was set meanwhile
}

async function getTestMode() {
  if (isTestMode === undefined) await (reading ??= read());
  return isTestMode === true;
}

function setTestMode(value: boolean) {
  apply(value);
  deviceStorage.setItem(KEY, String(value)).catch(() => {}); // it counts until the app ends all the same
}

function follow(listener: () => void) {
  listeners.add(listener);
  void getTestMode();
  return () => void listeners.delete(listener);
}

/** While it is on, requests are marked as tests and analytics is silent. It outlives a restart. */
export const TestModeService = {
  getTestMode,
  setTestMode,
  useTestModeToggle: () =>
    [useSyncExternalStore(follow, () => isTestMode === true), setTestMode] as const,
};
