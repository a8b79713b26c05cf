import { pushAndWait } from '../../navigation/NavigationService';
import { appleSignIn } from '../../platform/stand-ins/appleSignIn';
import { fullName, type SocialAccount } from './SocialAccount';

/** Apple tells a name once, but a registration may need more than one try. */
let remembered: { userId: string; name: string } | undefined;
export function forgetAppleName() {
  remembered = undefined;
}

const askForName = () =>
  new Promise<string | undefined>((resolve) => {
    const onSubmit = (...names: string[]) => resolve(fullName(...names));
    void pushAndWait('WelcomeNameForm', { onSubmit }).then(() => resolve(undefined));
  });

async function getName(userId: string) {
  if (remembered?.userId === userId) return remembered.name;
  const name = await askForName();
  if (name) remembered = { userId, name };
  return name;
}

export async function chooseAppleAccount(): Promise<SocialAccount | undefined> {
  const account = await appleSignIn.signIn();
  if (!account) return undefined;
  const { userId, identityToken, givenName, familyName } = account;
  if (givenName && familyName) remembered = { userId, name: fullName(givenName, familyName) };
  return {
    token: identityToken,
    getOwner: async (refusal) => {
      const name = await getName(userId);
      return name ? { name, email: (refusal as { Email?: string }).Email } : undefined;
    },
  };
}
