import { harmless } from '../quietly';
import { ACCOUNTS, askForAccount } from './askForAccount';
import { tell } from './told';

interface GoogleAccount {
  idToken: string;
  email: string;
  givenName?: string | null;
  familyName?: string | null;
}

/** Stands in for Google's service. */
export const googleSignIn = {
  ...harmless({
    configure: (account: { clientId: string; webClientId: string }) =>
      tell('social', 'Google', 'configure', account),
  }),
  /** Nothing when the customer gives up. The phone may first have them update its Play services. */
  signIn: async (): Promise<GoogleAccount | undefined> => {
    const idToken = await askForAccount('Google', ACCOUNTS);
    const owner = { email: 'new.google@example.com', givenName: 'Theo', familyName: 'Marsh' };
    return idToken && { idToken, ...owner };
  },
};
