import { TOAST } from '../../state/actionTypes';
import { store } from '../../state/store';
import { mayShow } from './mayShow';
import { hideToast } from './toastActions';
import { getToastState } from './toastSelectors';

const NEW_FOR = 1000;

/** A toast goes with its screen, unless it is so new that the next one should show it: a sheet when it has gone. */
export function hideToastOfFormerScreen() {
  const { type, shownAt, toastQueue: _, ...toast } = getToastState(store.getState());
  // The bar lies on the tab bar: anywhere else it would hang in the air, and for good.
  const isNew =
    type && toast.visible && Date.now() - shownAt < NEW_FOR && !toast.toastProps.isPpoUpgradeTest;
  if (isNew && mayShow({ ...toast, type })) return;
  // Told also when there is no toast: workflows wait for it before they show theirs.
  store.dispatch(hideToast());
  if (isNew) store.dispatch({ type: TOAST.SHOW_TOAST, payload: { ...toast, type } });
}
