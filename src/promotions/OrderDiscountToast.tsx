/*
 * Shows progress towards an order discount as a picture, a title and a bar along the bottom edge.
 * The promotion is looked up in the store on each render, `readGoal` turns it into numbers, and
 * these feed the title, the announcement, the bar and the haptic alike.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Image } from '../components/pictures/Image';
import { ProgressBar } from '../components/progress-bar/ProgressBar';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import picture from '../images/order-promo-card.png';
import { HAPTIC_TYPE } from '../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../platform/haptics';
import type { PromotionRecord } from '../products/PromotionRecord';
import { format } from '../text/format';
import { formatOffer } from '../text/formatOffer';
import { formatStatementsForA11y } from '../text/formatStatementsForA11y';
import { TEXT } from '../text/TEXT';
import { percentFormat } from './progress/promoProgressTexts';
import { readGoal } from './progress/readGoal';
import { getPromoById } from './promotionsSelectors';

/** How little is missing for the discount on the order. It follows the cart while it shows, up to the goal. */
export function OrderDiscountToast({ promotion: given }: { promotion: PromotionRecord }) {
  // The store's copy carries the current progress; the one passed in serves when the store has
  // none under this id.
  const promotion = useSelector(getPromoById(given.promotion_id)) ?? given;
  const { progress, remaining, effect } = readGoal(promotion);
  const isReached = remaining <= 0;
  const discount = formatOffer(effect).slice(1); // the texts have the dollar sign
  // Rounding up keeps the title from naming too small an amount: 4.2 remaining reads as 5.
  const title = isReached
    ? format(TEXT.ORDER_DISCOUNT_COMPLETED_TITLE, discount)
    : format(TEXT.ORDER_DISCOUNT_TOAST_TITLE, Math.ceil(remaining), discount);

  // The bar's progress is put into words ahead of the title for those who listen.
  const statements = [`Promotion progress ${percentFormat(progress)}`, title];
  useToastAnnouncement(`Notification: ${formatStatementsForA11y(statements)}`);
  // Depends on `isReached` alone, so further cart changes past the goal do not trigger it again. A
  // toast that opens with the goal already reached does trigger it once.
  useEffect(() => {
    if (isReached) triggerHaptic(HAPTIC_TYPE.IMPACT_MEDIUM);
  }, [isReached]);

  return (
    <>
      <View style={cls('flx-i flx-row aic pl2 pb1')}>
        <Image source={picture} style={[cls('br2 mr2 bg-OATMEAL'), TILE]} />
        <ToastTexts title={title} />
      </View>
      <ProgressBar
        attached
        value={progress}
        max={1}
        style={cls('absolute left-0 right-0 bottom-0')}
      />
    </>
  );
}
const TILE = { width: 48, height: 48 };
