import { googleSignIn } from '../../platform/stand-ins/googleSignIn';
import { fullName, type SocialAccount } from './SocialAccount';

export async function chooseGoogleAccount(): Promise<SocialAccount | undefined> {
  const account = await googleSignIn.signIn();
  if (!account) return undefined;
  const { idToken, givenName, familyName, email } = account;
  return {
    token: idToken,
    getOwner: async () => ({ name: fullName(givenName, familyName), email }),
  };
}
