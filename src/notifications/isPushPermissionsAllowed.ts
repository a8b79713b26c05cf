import { Platform } from '../platform/Platform';
import { push } from '../platform/push';

/** Whether this iPhone may show notifications. Nobody asks on Android. */
export async function isPushPermissionsAllowed() {
  if (!Platform(true, false)) throw new Error('Tried to run ios specific code on android device');
  return push.isAllowed();
}
