import { tell } from './told';

let isConfigured = false;
let isOn = true;
const send = async (...message: unknown[]) => {
  if (isOn) tell('analytics', ...message);
};

/** Stands in for a service. It takes its keys from the phone's own part of the app, never from here. */
export const analyticsClient = {
  getIsConfigured: () => isConfigured,
  configureFromHost: () => {
    isConfigured = true;
  },
  identify: (userId: string, traits: object) => send('identify', userId, traits),
  track: (event: string, properties: object) => send('track', event, properties),
  screen: (name: string, properties: object) => send('screen', name, properties),
  reset: () => send('reset'),
  setEnabled: (isEnabled: boolean) => {
    isOn = isEnabled;
  },
};
