import type { PickupLocation } from './AvailableStores';
import { getPickUpStoreLocationAddress } from './getPickUpStoreLocationAddress';
import { getStoreOrCurrentAddressDetails } from './getStoreOrCurrentAddressDetails';

const LOCATIONS = [
  { store_location_id: 1, address: '5 Oak Avenue, Austin TX, 78702' },
  { store_location_id: 2, address: '800 Lamar Boulevard, Suite 4, Austin TX, 78703' },
] as PickupLocation[];
const HOME = { street1: '9 Elm Street', city: 'Austin', state: 'TX', zip_code: '78701' };
const AT_SECOND = { ...HOME, pickup_store_location_id: 2 };

test.each([
  ['a delivery', AT_SECOND, false, '9 Elm Street', 'Austin, TX, 78701'],
  ['an address that is not known yet', {}, false, undefined, ''],
  ['a pickup', AT_SECOND, true, '800 Lamar Boulevard, Suite 4', 'Austin, TX 78703'],
  ['a pickup whose place is not known', HOME, true, '', ''],
])('the lines of %s', (_, address, isPickup, street, town) => {
  const details = getStoreOrCurrentAddressDetails(LOCATIONS, address, isPickup);
  expect([details.addressDetailsObject?.street1, details.addressDetailsString]).toEqual([
    street,
    town,
  ]);
});

test('the short form of a pickup place ends at its first comma', () => {
  expect(getPickUpStoreLocationAddress(LOCATIONS, AT_SECOND, true)).toBe('800 Lamar Boulevard');
});
