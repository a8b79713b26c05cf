import { Platform } from '../Platform';
import { ACCOUNTS, askForAccount } from './askForAccount';

interface AppleAccount {
  userId: string;
  identityToken: string;
  /** Told only the first time that an account is used. */
  givenName?: string;
  familyName?: string;
}
const NAME = { givenName: 'Nora', familyName: 'Lind' };

/** Stands in for Apple's service, in a browser as well. */
export const appleSignIn = {
  isAvailable: async () => Platform.OS !== 'android',
  /** Nothing when the customer gives up. */
  signIn: async (): Promise<AppleAccount | undefined> => {
    const account = await askForAccount('Apple', {
      known: ACCOUNTS.known,
      new: ACCOUNTS.new,
      nameless: 'A new one without a name',
      broken: ACCOUNTS.broken,
    });
    if (!account) return undefined;
    const token = account === 'nameless' ? 'new' : account;
    return { userId: token, identityToken: token, ...(account === 'new' && NAME) };
  },
};
