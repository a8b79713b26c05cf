import { showOkAlert } from '../../components/overlays/alerts';
import { pushScreenAndWait } from '../../navigation/NavigationService';
import { select } from '../../state/effects';
import { callInSession } from '../../state/inSession';
import { TEXT } from '../../text/TEXT';
import { getAllowAlcoholPickup } from '../../user/featureTogglesSelectors';
import type { OrderedProduct } from '../OrderRecord';
import { getOpenOrder, getOpenOrderLinesArray } from '../ordersSelectors';

/** Whatever is pressed before the answer gets the same one. */
let answer: Promise<boolean> | undefined;
const askForTerms = () =>
  (answer ??= pushScreenAndWait<boolean>('Cart', { screen: 'AlcoholTerms' }).then(
    (isAccepted = false) => {
      answer = undefined;
      return isAccepted;
    },
  ));

/** The first alcohol in a placed order asks what it would have asked at "Check out". */
export function* admitAlcohol({ termsRequired }: OrderedProduct) {
  const lines = yield* select(getOpenOrderLinesArray);
  if (!termsRequired || lines.some((line) => line.requested_product.termsRequired)) return true;

  const isPickup = (yield* select(getOpenOrder))?.shop_only;
  if (!isPickup || (yield* select(getAllowAlcoholPickup))) return yield* callInSession(askForTerms);
  void showOkAlert({
    title: TEXT.ORDER_WITHOUT_ALCOHOL_TITLE,
    body: TEXT.ORDER_WITHOUT_ALCOHOL_BODY,
  });
  return false;
}
