import { store } from '../../state/store';
import { hideToast } from './toastActions';
import { getToastState } from './toastSelectors';

const NEW_FOR = 1000;

/** A toast goes with its screen, unless it is so new that the screen below should show it. */
export function hideToastOfFormerScreen() {
  const { visible, shownAt, toastProps } = getToastState(store.getState());
  // The bar lies on the tab bar: anywhere else it would hang in the air, and for good.
  const mayStay = Date.now() - shownAt < NEW_FOR && !toastProps.isPpoUpgradeTest;
  // Told also when there is no toast: workflows wait for it before they show theirs.
  if (!visible || !mayStay) store.dispatch(hideToast());
}
