import type { Customer, Feature } from '../records/people';
import type { Account, World } from '../world';
import { storeRecord } from './storeRecord';

/** The app keeps the old value of a feature that a record does not name, so all are named. */
const NO_FEATURES: Record<Feature, boolean> = {
  allow_alcohol_pickup: false,
  velbin_membership_cancellation: false,
  show_larger_time_window: false,
  velbin_order_reschedule_ux: false,
  frontend_dietary_preferences_new_banner: false,
  frontend_dietary_preferences_home_banner: false,
  frontend_visa_offer: false,
  mobile_leadgen: false,
};

export function customerRecord(world: World, customer: Account): Customer {
  const store = world.stores[customer.store_id ?? 0];
  const { subscription } = customer;
  return {
    id: customer.id,
    name: customer.name,
    email: customer.email,
    phone: customer.phone,
    created_at: customer.created_at,
    bucket_number: customer.id % 100,
    exempt: customer.exempt ?? false,
    series_discount: customer.series_discount,
    default_shopping_address_id: customer.default_shopping_address_id ?? null,
    order_delivery_type: customer.order_delivery_type,
    store_id: customer.store_id ?? null,
    store_location_id: customer.store_location_id ?? null,
    metro_id: customer.metro_id ?? null,
    metro: world.metros[customer.metro_id ?? 0] ?? null,
    store: store ? storeRecord(store) : null,
    subscription: subscription
      ? {
          status: subscription.status,
          stripe_id: subscription.stripe_id,
          created_at: subscription.created_at,
        }
      : null,
    config: { stripe_api_public_key: 'pk_test_local' },
    features: { ...NO_FEATURES, ...customer.features, ...store?.features },
  };
}
