import { currencyFormat } from '../../text/currencyFormat';
import { showAlert } from '../alert';
import { Platform } from '../Platform';
import { harmless } from '../quietly';
import { tell } from './told';

interface Account {
  publishableKey: string;
  merchantId: string;
  nativePay: 'test' | 'production';
}
/** Stands for a card at our servers, once. */
interface CardToken {
  tokenId: string;
  /** Of the card's number: by them its owner knows it. */
  lastDigits?: string;
}
export interface CardFormParams {
  theme: Record<
    | 'primaryBackgroundColor'
    | 'secondaryBackgroundColor'
    | 'primaryForegroundColor'
    | 'secondaryForegroundColor'
    | 'accentColor'
    | 'errorColor',
    string
  >;
  smsAutofillDisabled: boolean;
  requiredBillingAddressFields: 'full' | 'zip';
  billingAddress: Partial<
    Record<
      'name' | 'line1' | 'line2' | 'city' | 'state' | 'country' | 'postalCode' | 'email',
      string
    >
  >;
}
interface NativePayOptions {
  /** In dollars, like "12.34". Google Pay reads the one, Apple Pay the other. */
  totalPrice: string;
  amount: string;
  currencyCode: string;
  billingAddressRequired: boolean;
  requiredBillingAddressFields: 'postal_address'[];
  shippingAddressRequired: boolean;
  phoneNumberRequired: boolean;
  lineItems: NativePayItem[];
}
/** A line of the device's payment sheet. The last one is the total. */
export interface NativePayItem {
  label: string;
  amount: string;
}

/** The message of the error with which a form or sheet ends when the customer closes it. */
export const CANCELLED_BY_USER = 'Cancelled by user';

const askForToken = (title: string, message: string, tokens: Record<string, string>) =>
  new Promise<CardToken>((resolve, reject) => {
    const cancel = () => reject(new Error(CANCELLED_BY_USER));
    const choices = Object.entries(tokens).map(([text, tokenId]) => ({
      text,
      onPress: () => resolve({ tokenId, lastDigits: tokenId.slice(-4) }),
    }));
    showAlert({
      title,
      message,
      buttons: [...choices, { text: 'Cancel', style: 'cancel', onPress: cancel }],
      options: { cancelable: true, onDismiss: cancel },
    });
  });

/**
 * Takes card numbers, so that no server of ours sees one. In the stand-in nobody types one: they say
 * which kind of card answers. Where the real service goes: docs/connecting-a-service.md.
 */
export const cardService = {
  ...harmless({ configure: (account: Account) => tell('cardService', 'configure', account) }),

  openCardForm(_params: CardFormParams) {
    tell('cardService', 'openCardForm');
    return askForToken('Add card', 'Which card is yours?', {
      'One that works': 'tok_visa_1881',
      'One without funds': 'tok_nofunds_0002',
      'One that is refused': 'tok_declined',
    });
  },

  /** Whether this device has Apple Pay. */
  canPayNatively: () => Platform.OS !== 'android',

  /** The device's sheet waits behind the token, until it is completed or cancelled. */
  openNativePay(options: NativePayOptions, items: NativePayItem[]) {
    tell('cardService', 'openNativePay', options, items);
    const lines = items.map(({ label, amount }) => `${label}: ${currencyFormat(Number(amount))}`);
    return askForToken('Apple Pay', lines.join('\n'), {
      Pay: 'tok_apple_pay',
      'Pay without funds': 'tok_nofunds_0002',
    });
  },
  completeNativePay: async () => tell('cardService', 'completeNativePay'),
  cancelNativePay: async () => tell('cardService', 'cancelNativePay'),
};
