import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { buildFeaturedPromotionAnalytics } from '../analytics/buildFeaturedPromotionAnalytics';
import type { EventName } from '../analytics/EventName';
import { PROMOTION_EVENTS } from '../analytics/vocabulary';
import { openSearchToPromo } from '../catalog/openSearch';
import { Touchable } from '../components/buttons/Touchable';
import { useOneShot } from '../components/hooks/useOneShot';
import { ProgressBar } from '../components/progress-bar/ProgressBar';
import { cls } from '../components/theme/classes';
import { hideToast } from '../components/toast/toastActions';
import { getToastState } from '../components/toast/toastSelectors';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import { useToastAction } from '../components/toast/useToastAction';
import { getCurrentRouteName } from '../navigation/NavigationService';
import { HAPTIC_TYPE } from '../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../platform/haptics';
import type { PromotionRecord } from '../products/PromotionRecord';
import type { RootState } from '../state/rootReducer';
import { TEXT } from '../text/TEXT';
import { PromoPicture } from './progress/PromoPicture';
import {
  getPromoSubText,
  promoProgressAccessibilityLabel,
  promoProgressProps,
} from './progress/promoProgressTexts';
import { useLivePromotion } from './progress/useLivePromotion';

/** How far the cart is from the offer of a product that was added or removed. A press searches the offer's products. */
export function PromoProgressToast({ promotion: given }: { promotion: PromotionRecord }) {
  const dispatch = useDispatch();
  const promotion = useLivePromotion(given);
  const route = useRouteUnderToast();
  const { displayText, promoValue, promoMax } = promoProgressProps(promotion);
  const label = promoProgressAccessibilityLabel(promotion, displayText, 'products');

  const track = (event: EventName, on?: string) =>
    AnalyticsService.track(event, {
      promotion_location: on?.toLowerCase(),
      ...buildFeaturedPromotionAnalytics(promotion),
    });
  const trackView = useEffectEvent((on?: string) => track(PROMOTION_EVENTS.VIEWED, on));
  const open = useOneShot(() => {
    const { promotion_params, display_name } = promotion;
    dispatch(hideToast());
    track(PROMOTION_EVENTS.CLICKED, route);
    openSearchToPromo({ category_id: promotion_params.category_id, display_name });
  });

  useEffect(() => trackView(route), [route, given.promotion_id]);
  useEffect(() => triggerHaptic(HAPTIC_TYPE.IMPACT_MEDIUM), [given]);
  useToastAnnouncement(`Notification: ${label}`);
  useToastAction('navigateToPromo', 'Navigate to promotion search', open);

  return (
    <>
      <Touchable aria-label={label} style={cls('flx-i flx-row aic ml2 mb1')} onPress={open}>
        <PromoPicture promotion={promotion} size={48} style={cls('br2 mr2')} />
        <ToastTexts title={displayText} subtitle={subtitleOn(route, promotion)} />
      </Touchable>
      <ProgressBar
        attached
        value={promoValue}
        max={promoMax}
        style={cls('absolute left-0 right-0 bottom-0')}
      />
    </>
  );
}

/** A toast that fades out stays with the screen that it was shown on. */
function useRouteUnderToast() {
  const current = useSelector(getRouteWhileVisible);
  const [route, setRoute] = useState(current);
  if (current && current !== route) setRoute(current);
  return route;
}
const getRouteWhileVisible = (state: RootState) =>
  getToastState(state).visible ? getCurrentRouteName() : undefined;

function subtitleOn(route: string | undefined, promotion: PromotionRecord) {
  if (route !== 'SearchScreen') return TEXT.PROMO_SUBTITLE_PARTIAL_PROGRESS;
  return getPromoSubText({
    promotion,
    spendGetPartialSubtitle: TEXT.PROMO_SUBTITLE_FULL_PROGRESS_SPEND_GET,
    spendGetFullSubtitle: TEXT.PROMO_SUBTITLE_FULL_PROGRESS_SPEND_GET,
    spendSavePartialSubtitle: TEXT.PROMO_PROGRESS_SUBTEXT_SPEND_SAVE,
    spendSaveFullSubtitle: TEXT.PROMO_PROGRESS_SUBTEXT_SPEND_SAVE,
  });
}
