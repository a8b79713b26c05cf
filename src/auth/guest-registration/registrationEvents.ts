import { AnalyticsService } from '../../analytics/AnalyticsService';
import type { AfterRegistration } from '../../navigation/routes';
import { store } from '../../state/store';
import { getLeadGenPromoDiscount, getUserId } from '../../user/userSelectors';
import type { AuthSource } from '../ssoActions';

/** Where a guest was held up, by the screen that they wanted. Other screens count as themselves. */
const PLACES: Record<string, 'Home' | 'Cart'> = { Account: 'Home', CartDeliveryWindows: 'Cart' };
const STEPS: Record<string, 'home' | 'checkout'> = {
  Account: 'home',
  CartDeliveryWindows: 'checkout',
};

/** What all events of the sheet have in common. */
export const declareRegistration = ({ nextScreen, isLeadGenPromo }: AfterRegistration) =>
  isLeadGenPromo
    ? ({ location: 'Home', action_sheet_name: 'lead_gen_promo' } as const)
    : ({
        location: nextScreen && (PLACES[nextScreen] ?? nextScreen),
        action_sheet_name: 'registration',
      } as const);

export const trackRegistrationButton = (
  registration: AfterRegistration,
  content: 'cont_sign_up' | 'cont_login',
) =>
  AnalyticsService.track('Action Sheet Button Clicked', {
    content,
    ...declareRegistration(registration),
  });

export const trackLeadGenOffer = (event: 'Action Sheet Viewed' | 'Action Sheet Button Clicked') =>
  AnalyticsService.track(event, { action_sheet_name: 'lead_gen_promo', location: 'home' });

export const trackRegistrationStep = (
  { nextScreen, isLeadGenPromo }: AfterRegistration,
  authSource?: AuthSource,
) =>
  AnalyticsService.track('Registration Step Complete', {
    location: nextScreen && (STEPS[nextScreen] ?? nextScreen),
    user_id: getUserId(store.getState()),
    ...(authSource && { auth_source: authSource }),
    ...(isLeadGenPromo && {
      lead_promo_eligible: true,
      lead_promo_credit: getLeadGenPromoDiscount(store.getState()),
      series: 'lead_gen',
    }),
  });
