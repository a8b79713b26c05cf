import { showToast } from '../components/toast/toastActions';
import { getToastState } from '../components/toast/toastSelectors';
import { SessionOver } from '../state/SessionOver';
import { store } from '../state/store';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';

/** `dimension` is the first choice that is still missing, such as the size. */
export const showMissingVariationToast = (dimension: string) =>
  showToast({
    type: 'MISSING_VARIATION_TOAST',
    isAnswer: true,
    // The question for the size must not wait behind that for the colour.
    toastId: 'missing-variation',
    toastProps: { text: format(TEXT.SELECT_A_VARIATION_TOAST, dimension) },
  });

const LOST_STEPS = 'lost-steps';
/** For a step that the cart has taken back. On a dead line many fail in a row: one toast names all their products. */
export const tellLostStep = (name: string) => (error: unknown) => {
  if (error instanceof SessionOver) return;
  const shown = getToastState(store.getState());
  const earlier = [shown, ...shown.toastQueue].find(
    ({ visible, toastId }) => visible && toastId === LOST_STEPS,
  );
  const names = new Set(earlier?.toastProps.names as string[] | undefined).add(name);
  store.dispatch(
    showToast({
      type: 'CART_STEPS_LOST',
      isAnswer: true,
      isPassive: true,
      toastId: LOST_STEPS,
      toastProps: { names: [...names] },
    }),
  );
};
