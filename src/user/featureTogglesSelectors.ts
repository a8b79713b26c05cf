import type { RootState } from '../state/rootReducer';

const toggle = (name: string) => (state: RootState) => state.featureToggles[name] === true;

export const getAllowAlcoholPickup = toggle('allow_alcohol_pickup');
export const getAllowMembershipCancellation = toggle('velbin_membership_cancellation');
export const getUseLargerDeliveryWindows = toggle('show_larger_time_window');
export const getReschedulable = toggle('velbin_order_reschedule_ux');
export const getUseNewDietaryPreferencesBanner = toggle('frontend_dietary_preferences_new_banner');
export const getUseDietaryPreferencesHomeBanner = toggle(
  'frontend_dietary_preferences_home_banner',
);
export const getVisaRewardsToggle = toggle('frontend_visa_offer');
/** Google Pay is not offered yet, whatever the server says. Nobody asks for the second one. */
export const getGooglePayCheckoutToggle = () => false;
export const getGooglePayMembershipToggle = () => false;
