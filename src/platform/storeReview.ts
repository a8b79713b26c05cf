import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own dialog, which the phone shows as often as it likes. Browsers have none. */
export const storeReview = { isAvailable: isAvailableAsync, request: requestReview };
