import { push } from '../platform/push';

/** Whether this phone may show notifications. Nobody asks on older ones with Android. */
export async function isPushPermissionsAllowed() {
  if (!push.needsPermission) throw new Error('Tried to run ios specific code on android device');
  return push.isAllowed();
}
