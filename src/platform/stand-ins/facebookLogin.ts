import { harmless } from '../quietly';
import { ACCOUNTS, askForAccount } from './askForAccount';
import { tell } from './told';

/** Stands in for Facebook's service. */
export const facebookLogin = {
  ...harmless({
    initialize: (appId: string) => tell('social', 'Facebook', 'initialize', appId),
  }),
  /** An access token; nothing when the customer gives up. */
  logIn: (): Promise<string | undefined> => askForAccount('Facebook', ACCOUNTS),
};
