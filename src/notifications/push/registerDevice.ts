import { callApi } from '../../net/callApi';
import { ENDPOINT } from '../../net/ENDPOINT';
import { PatchConfig } from '../../net/RequestConfig';
import { deviceInfo } from '../../platform/deviceInfo';
import { installedApp } from '../../platform/installedApp';
import { Platform } from '../../platform/Platform';
import { push } from '../../platform/push';
import { pushMarketing } from '../../platform/stand-ins/pushMarketing';
import { select } from '../../state/effects';
import { getAccessToken } from '../../user/authenticationSelectors';
import { getUserId } from '../../user/userSelectors';

/** This phone's address for pushes, once it has told. */
let deviceToken: string | undefined;
/** Whom the server knows this phone by. */
let registered: { userId: number; token: string } | undefined;

export function* receiveToken(token: string) {
  deviceToken = token;
  startCampaigns();
  yield* registerDevice();
}

/** A phone that was without a network when it was first asked has not told yet. */
export async function askAgain() {
  if (!deviceToken) await push.register();
}

function startCampaigns() {
  pushMarketing.configure('pushio_config.json');
  const { registerApp, registerForAllRemoteNotificationTypes } = pushMarketing;
  Platform(() => registerForAllRemoteNotificationTypes(registerApp), registerApp)();
}

/** Tells the server where the customer's pushes go. It hears of each customer and phone once. */
export function* registerDevice() {
  const userId = yield* select(getUserId);
  if (!deviceToken || !userId || !(yield* select(getAccessToken))) return;
  if (registered?.userId === userId && registered.token === deviceToken) return;

  const device = { userId, token: deviceToken };
  registered = device; // nobody else needs to try meanwhile
  let wasHeard = false;
  try {
    wasHeard = !(yield* callApi({ request: patchDevice(deviceToken) })).error;
  } finally {
    // Also when another sign-in cuts the request off: should that fail, this customer is back.
    if (!wasHeard && registered === device) registered = undefined;
  }
}

/** The next customer's pushes come to this phone, too. */
export const forgetRegistration = () => {
  registered = undefined;
};

const patchDevice = (token: string) =>
  PatchConfig({
    endpoint: ENDPOINT.USER,
    payload: {
      device_token: token,
      device_type: deviceInfo.system,
      app_version: installedApp.appVersion,
    },
  });
