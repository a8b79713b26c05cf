import { showOkAlert } from '../../../components/overlays/alerts';
import { PAYMENT_LINE_ITEMS, TIME_IN_MILLISECONDS } from '../../../config/constants';
import { getIsCancellingCurrentPlan } from '../../../membership/membershipSelectors';
import { rememberPlace } from '../../../navigation/rememberPlace';
import { store } from '../../../state/store';
import { getLineItemValue } from '../../orderAmounts';
import { HAS_CHANGED } from '../../workflows/findObstacle';
import { areAlike, getStatus } from './CheckoutState';
import type { CheckoutFlow } from './useCheckoutFlow';

/** A discount can end while checkout stays in front. */
const TRUSTED_MS = 2 * TIME_IN_MILLISECONDS.MINUTE;

/** Has an older price asked anew, and says whether the order is still the one that the customer has pressed for. */
export async function confirmPrice(flow: CheckoutFlow) {
  const state = store.getState();
  const isYoung = Math.abs(Date.now() - state.newOrder.pricedAt) < TRUSTED_MS;
  if (isYoung && !getIsCancellingCurrentPlan(state)) return true; // the server may have cancelled it by now
  const isStillHere = rememberPlace();
  const pressedFor = getTerms(flow);
  flow.send({ type: 'returned' });
  await pricingEnds(flow);
  // A pricing that fails tells of itself.
  if (!isStillHere() || getStatus(flow.getState()) !== 'ready') return false;
  const isAsPressed = areAlike(getTerms(flow), pressedFor);
  if (!isAsPressed) void showOkAlert(HAS_CHANGED);
  return isAsPressed;
}

/** Until the new price comes, the customer can choose something else. */
function getTerms(flow: CheckoutFlow) {
  const { priced, method, promoInput } = flow.getState();
  const { display_values } = store.getState().newOrder.order;
  const total = getLineItemValue(display_values, PAYMENT_LINE_ITEMS.TOTAL);
  return { ...priced!, saves: 0, method, promoInput, total };
}

const pricingEnds = (flow: CheckoutFlow) =>
  new Promise<void>((resolve) => {
    const stop = flow.subscribe(() => {
      if (['stale', 'pricing'].includes(getStatus(flow.getState()))) return;
      stop();
      resolve();
    });
  });
