import { Alert, Linking } from 'react-native';
import { noteSeen, PURCHASE, want } from '../ledger';
import { tell } from '../story';

const READING_MS = 1000;
/** What a customer answers. To all else they press the last button, which means yes. */
const ANSWERS: Record<string, string> = { 'Add card': 'One that works', 'Apple Pay': 'Pay' };
const isNotice = (title: string, text = '') => /\?|^(Cancelled|Apple Pay)/.test(`${title} ${text}`);

let open = 0;
export const isAlertOpen = () => open > 0;

/** The customer reads every alert. What asks nothing tells of a failure. */
export function readAlerts(onFailure: () => void) {
  open = 0;
  Linking.openURL = async () => true; // "Contact support" calls
  Alert.alert = (title, text, buttons) => {
    open++;
    if (!isNotice(title, text)) onFailure();
    if (title === 'Add card') want('CREDIT_CARDS POST');
    if (title === 'You have new passes') noteSeen(PURCHASE);
    tell(`The app says "${title}: ${text?.replace(/\s+/g, ' ')}"`);
    setTimeout(() => {
      open--;
      (buttons?.find((button) => button.text === ANSWERS[title]) ?? buttons?.at(-1))?.onPress?.();
    }, READING_MS);
  };
}
