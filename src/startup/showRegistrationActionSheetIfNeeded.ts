import { pushAndWait } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { store } from '../state/store';
import { getIsAnonymousUser, getIsLeadGenPromoExperiment } from '../user/userSelectors';

/** Offers guests the credit for new customers, a moment after whatever was there before. */
export async function showRegistrationActionSheetIfNeeded() {
  const isStillHere = rememberPlace();
  await new Promise((resolve) => setTimeout(resolve, 500));
  const state = store.getState();
  if (getIsLeadGenPromoExperiment(state) && getIsAnonymousUser(state) && isStillHere())
    await pushAndWait('RegistrationActionSheetOrModal', { isLeadGenPromo: true });
}
