import { server } from './server';

/** What differs between environments and brands. Everything else that reads like a setting is a constant. */
export const NativeConfig = {
  /** "staging" or "production", in any case: `scripts/checkSettings.js` lets nothing else into a build. */
  environmentType: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'staging',
  whiteLabelInfo: {
    whiteLabelName: 'larko',
    whiteLabelApiUrlParam: 'larko',
    whiteLabelAppStoreUrl: `${server}/pages/app-store`,
  },
  urls: {
    baseUrl: `${server}/services/`,
    baseUrlLegacy: `${server}/legacy/`,
    experimentationBaseUrl: `${server}/experimentation/v1`,
    /** Places and positions; the lookup of a social profile. */
    mapsHost: `${server}/outside/maps`,
    socialHost: `${server}/outside/social`,
    /** The fraud detection takes only encrypted connections. */
    fraudHost: 'https://fraud.example.com',
    /** Terms, help and share pages. */
    pagesHost: `${server}/pages`,
  },
  /** Whoever has an address here may switch the test mode. */
  staffEmailDomain: 'staff.example.com',
  // Names of accounts at outside services. The stand-ins take any.
  googleMapsApiKey: 'local',
  googleClientId: 'local',
  facebookAppID: 'local',
  merchantId: 'merchant.com.example.larko',
  siftScienceAccountId: 'local',
  siftScienceBeaconKey: 'local',
  medalliaDigitalSurveyToken: 'local',
};
