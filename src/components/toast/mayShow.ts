import { navigatorRef } from '../../navigation/NavigationService';
import type { ToastPayload } from './toastActions';

/** Whoever is busy with a sheet or a modal is told only what belongs to it. */
export function mayShow({ visible, isAnswer }: ToastPayload) {
  const options = navigatorRef.isReady() ? navigatorRef.getCurrentOptions() : undefined;
  const isSheet = (options as { presentation?: string })?.presentation === 'transparentModal';
  return !visible || isAnswer || !isSheet;
}
