import { JS_BUILD_VERSION_ID } from '../../config/constants';
import { installedApp } from '../../platform/installedApp';
import type { CodeUpdate } from '../../platform/stand-ins/codeUpdate';

/** Names the installed app, and the build of the code that runs in it where that is another. */
export function describeVersion(
  update?: CodeUpdate | null,
  { appVersion, versionCode }: Omit<typeof installedApp, 'appId'> = installedApp,
) {
  const build =
    versionCode === JS_BUILD_VERSION_ID ? '' : ` - ${JS_BUILD_VERSION_ID} ${update?.label ?? ''}`;
  return `Version: ${update?.appVersion ?? appVersion} (${versionCode})${build}`.trim();
}
