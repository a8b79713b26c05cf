import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

/** What the binary says of itself. Its values come from `app.json`, when it is built. */
export const installedApp = {
  appVersion: nativeApplicationVersion ?? '',
  versionCode: nativeBuildVersion ?? '',
  appId: applicationId ?? '',
};
