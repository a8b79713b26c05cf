import { quietly } from '../platform/quietly';
import { analyticsClient } from '../platform/stand-ins/analyticsClient';
import type { Checked, EventName } from './EventName';

quietly(() => {
  if (!analyticsClient.getIsConfigured()) analyticsClient.configureFromHost();
});

/** Nobody waits for it, and it never fails. */
export const AnalyticsService = {
  /** Whose the next events are. */
  identify: (userId: string, traits: object = {}) =>
    quietly(() => analyticsClient.identify(userId, traits)),
  track: <const Properties extends Checked<Properties>>(
    event: EventName,
    properties?: Properties,
  ) => quietly(() => analyticsClient.track(event, properties ?? {})),
  screen: <const Properties extends Checked<Properties>>(name: string, properties?: Properties) =>
    quietly(() => analyticsClient.screen(name, properties ?? {})),
  /** Forgets who was identified. */
  reset: () => quietly(analyticsClient.reset),
  enable: () => quietly(() => analyticsClient.setEnabled(true)),
  disable: () => quietly(() => analyticsClient.setEnabled(false)),
};
