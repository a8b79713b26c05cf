import { showToast } from '../components/toast/toastActions';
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
