import { showAlert } from '../alert';
import { tell } from './told';

/** The kinds that every provider has. */
export const ACCOUNTS = {
  known: 'One that Larko knows',
  new: 'A new one',
  broken: 'One that fails',
};

/**
 * Stands in for a provider's own sign-in: somebody says which of their accounts answers. Without one they
 * gave up. An alert on Android has room for three buttons, and is dismissed by the back key.
 * Where the real ones go: docs/connecting-a-service.md.
 */
export const askForAccount = <Account extends string>(
  provider: string,
  accounts: Record<Account, string>,
) =>
  new Promise<Account | undefined>((resolve) => {
    const answer = (account?: Account) => () => {
      tell('social', provider, account);
      resolve(account);
    };
    const choices = Object.entries<string>(accounts).map(([account, text]) => ({
      text,
      onPress: answer(account as Account),
    }));
    showAlert({
      title: `Continue with ${provider}`,
      message: 'Which account is yours?',
      buttons: [...choices, { text: 'Cancel', style: 'cancel', onPress: answer() }],
      options: { cancelable: true, onDismiss: answer() },
    });
  });
