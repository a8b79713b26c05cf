import { store } from '../../state/store';
import { abandonLogin } from '../../user/authenticationActions';
import { getDefaultChannel } from '../AuthPreferences';
import { getChannelsFetcher, sendCodeFetcher } from './codes';

/** Has a code sent to who signs in, and tells where it can go. Without a code the sign-in ends: nothing comes back. */
export async function sendFirstCode() {
  try {
    const channels = await getChannelsFetcher();
    await sendCodeFetcher(getDefaultChannel(channels)!.id);
    return channels;
  } catch {
    store.dispatch(abandonLogin());
    return undefined;
  }
}
