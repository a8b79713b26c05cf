/*
 * Tells the customer, on screen and as a spoken announcement, that the cart has earned an offer
 * worth `credits`.
 */
import { View } from 'react-native';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import { format } from '../text/format';
import { formatOffer } from '../text/formatOffer';
import { TEXT } from '../text/TEXT';

/** `credits` are dollars. */
export function CartQualifiesForPromotionToast({ credits }: { credits: number }) {
  // Built once for both uses, so that what is heard and what is read cannot differ.
  const title = format(TEXT.PROMO_CART_QUALIFIES_TOAST_TITLE, formatOffer(credits));
  const subtitle = TEXT.PROMO_CART_QUALIFIES_TOAST_SUBTEXT;
  useToastAnnouncement(`Notification: ${title}. ${subtitle}.`);
  return (
    <View style={cls('flx-i flx-row pl3')}>
      <ToastTexts title={title} subtitle={subtitle} />
    </View>
  );
}
