import { ExperimentationService } from '../experiments/ExperimentationService';
import { AuthService } from '../net/AuthService';
import { loadFonts } from '../platform/fonts';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { getUserId } from '../user/userSelectors';

async function prepareCustomer() {
  crashReporter.leaveBreadcrumb('app start - about to loadTokens()');
  await Promise.all([persistor.restored, AuthService.loadTokens()]);
  await ExperimentationService.initializeSafely(getUserId(store.getState()));
}

/** What must be there before the first screen. It begins with the app's code, not with the first render. */
export const startUp = Promise.allSettled([prepareCustomer(), loadFonts()]);
