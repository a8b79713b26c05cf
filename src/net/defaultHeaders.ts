import { JS_BUILD_VERSION_ID } from '../config/constants';
import { NativeConfig } from '../config/NativeConfig';
import { deviceInfo } from '../platform/deviceInfo';
import { installedApp } from '../platform/installedApp';

const { appVersion, versionCode } = installedApp;
const { whiteLabelInfo } = NativeConfig;

/** Which app asks, and which build of it. */
export const CLIENT = {
  name: `${whiteLabelInfo.whiteLabelApiUrlParam}-${deviceInfo.system}`,
  version: `${appVersion}/${versionCode}/${JS_BUILD_VERSION_ID}`,
};
export const defaultHeaders: Record<string, string> = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'x-larko-identifier': `velbin-${CLIENT.name}-${CLIENT.version}`,
};
