import { tell } from './told';

interface Account {
  publishableKey: string;
  merchantId: string;
  nativePay: 'test' | 'production';
}

/** Takes card numbers, so that no server of ours sees one. */
export const cardService = {
  configure: (account: Account) => tell('cardService', 'configure', account),
};
