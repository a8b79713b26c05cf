import { AnalyticsService } from '../../analytics/AnalyticsService';
import type { EventName } from '../../analytics/EventName';
import { WELCOME_LINKS } from '../../analytics/vocabulary';
import { LINKS } from '../../config/links';
import { NavigationService } from '../../navigation/NavigationService';

const open = (event: EventName, sourceURL: string) => () => {
  AnalyticsService.track(event);
  NavigationService.push('LarkoWebView', { sourceURL });
};
export const onPressTermsOfService = open(
  WELCOME_LINKS.TERMS_OF_SERVICE,
  LINKS.TERMS_OF_SERVICE_LINK,
);
export const onPressPrivacyPolicy = open(WELCOME_LINKS.PRIVACY_POLICY, LINKS.PRIVACY_POLICY_LINK);
export const onPressDontSellData = open(
  WELCOME_LINKS.DONT_SELL_MY_DATA,
  LINKS.DONT_SELL_MY_DATA_LINK,
);
