import { tell } from '../platform/told';

type Properties = Record<string, unknown>;
let isOn = true;
const send = (...message: unknown[]) => {
  if (isOn) tell('analytics', ...message);
};

/** Nobody waits for it, and it never fails. While it is off, it is silent. */
export const AnalyticsService = {
  identify: (userId: string, traits: Properties = {}) => send('identify', userId, traits),
  track: (event: string, properties: Properties = {}) => send('track', event, properties),
  screen: (name: string, properties: Properties = {}) => send('screen', name, properties),
  /** Forgets who was identified. */
  reset: () => send('reset'),
  enable: () => {
    isOn = true;
  },
  disable: () => {
    isOn = false;
  },
};
