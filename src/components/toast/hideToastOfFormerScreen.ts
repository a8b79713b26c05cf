import { store } from '../../state/store';
import { hideToast } from './toastActions';
import { getToastState } from './toastSelectors';

const NEW_FOR = 1000;

/** A toast goes with its screen, unless it is so new that the screen below should show it. */
export function hideToastOfFormerScreen() {
  const { visible, shownAt } = getToastState(store.getState());
  // Told also when there is no toast: workflows wait for it before they show theirs.
  if (!visible || Date.now() - shownAt >= NEW_FOR) store.dispatch(hideToast());
}
