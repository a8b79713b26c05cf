import { expo } from '../../app.json';
import type * as phone from './installedApp';

export const installedApp: typeof phone.installedApp = {
  appVersion: expo.version,
  versionCode: String(expo.android.versionCode),
  appId: expo.android.package,
};
