import { NativeConfig } from './NativeConfig';

const page = (name: string) => `${NativeConfig.urls.pagesHost}/${name}`;

/** Web pages that the app opens in `LarkoWebView`. */
export const LINKS = {
  HELP_LINK: page('help'),
  PASSWORD_RESET_LINK: page('password-reset'),
  CREDITS_LEARN_MORE_LINK: page('credit-terms'),
  PREFERENCES_WELLNESS_CLAIMS_LINK: page('wellness-claims'),
  PREFERENCES_FOOD_AND_BEV_WARRANTY_LINK: page('terms#food-and-beverage-warranty'),
  TERMS_OF_SERVICE_LINK: page('terms'),
  PRIVACY_POLICY_LINK: page('privacy'),
  DONT_SELL_MY_DATA_LINK: page('privacy#do-not-sell'),
  PRODUCT_DETAIL_PROP_65_LINK: page('chemical-exposure'),
} as const;

export const SUPPORT_EMAIL = 'help@larko.example';
export const SUPPORT_PHONE = { area: '800', number: '555-0199' } as const;
export const CALL_CUSTOMER_SUPPORT_LARKO = `tel:+1${SUPPORT_PHONE.area}${SUPPORT_PHONE.number.replace('-', '')}`;

const { fraudHost } = NativeConfig.urls;
/** Where the fraud SDK reports to; the host fills in the account. */
export const SIFT_URL = {
  IOS: `${fraudHost}/v3/accounts/%@/mobile_events`,
  ANDROID: `${fraudHost}/v3/accounts/%s/mobile_events`,
} as const;
