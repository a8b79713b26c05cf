import { showAlert } from '../../platform/alert';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Up to this subtotal a tip is large when it is as much again; above it from a smaller share on. */
const SMALL_ORDER = 25;
const LARGE_PERCENT = { SMALL_ORDER: 100, OTHER: 35 };

function isLarge(subTotal: number, tip: number) {
  const percent = subTotal <= SMALL_ORDER ? LARGE_PERCENT.SMALL_ORDER : LARGE_PERCENT.OTHER;
  // In cents, so that exactly 35 percent never comes out as a little less.
  return Math.round(tip * 100) * 100 >= Math.round(subTotal * 100) * percent;
}

/** True when the tip may be saved. One that looks like a slip of the finger needs a "Yes". */
export async function largeTipConfirmation(subTotal: number | undefined, tip: number | string) {
  if (!subTotal || !isLarge(subTotal, Number(tip))) return true;
  return new Promise<boolean>((resolve) =>
    showAlert({
      title: TEXT.VIEW_LARGE_CUSTOM_TIP_CONFIRMATION_TITLE,
      message: format(TEXT.VIEW_LARGE_CUSTOM_TIP_CONFIRMATION_BODY, currencyFormat(tip)),
      buttons: [
        { text: 'No', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Yes', style: 'default', onPress: () => resolve(true) },
      ],
      options: { cancelable: false, onDismiss: () => resolve(false) },
    }),
  );
}
