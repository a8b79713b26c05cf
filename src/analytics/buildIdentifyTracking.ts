import type { CustomerRecord } from '../user/CustomerRecord';

/** What analytics knows of a customer. The first and the last word of a name count. */
export function buildIdentifyTracking(user: CustomerRecord & { isAnonymous: boolean }) {
  const names = user.name?.split(' ');
  return {
    name: user.name,
    user_type: user.isAnonymous ? ['anonymous'] : [],
    first_name: names?.[0],
    last_name: names?.at(-1),
    email: user.email,
    metro: user.metro?.name,
    metro_id: user.metro_id,
    store: user.store?.name,
    store_location_id: user.store_location_id,
    store_id: user.store_id,
    bucket_number: user.bucket_number,
    account_created_at: user.created_at,
    subscription_status: user.subscription?.status,
    subscription_id: user.subscription?.stripe_id,
    subscription_created_at: user.subscription?.created_at,
  };
}
