import { ICONS } from '../icons/ICONS';
import { AddItemToCartToast } from './AddItemToCartToast';
import { useToastAnnouncement } from './toastSpeech';

export function MissingVariationToast({ text }: { text: string }) {
  useToastAnnouncement(`Notification: ${text}.`);
  return <AddItemToCartToast icon={{ name: ICONS.WARNING, color: 'WHITE' }} text={text} />;
}
