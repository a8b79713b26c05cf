import { readAddresses } from '../../../src/addresses/addressCache';
import type { CustomerAddress } from '../../../src/addresses/CustomerAddress';
import { useAddressesQuery } from '../../../src/addresses/useAddressesQuery';
import { getGroceryStore } from '../../../src/stores/groceryStoreSelectors';
import { getDefaultShoppingAddressId } from '../../../src/user/userSelectors';
import type { Area } from '../Area';
import type { Chance } from '../chance';
import { want, wish } from '../ledger';
import { goHome, named, open, press, state, type, wait } from '../phone/finger';
import { tell } from '../story';

const STREETS = ['1 Elm Street', '2 Oak Street', '3 Ash Street'];
const STORES = ['Green Market', 'Corner Foods', 'Wide Street Grocer'];
const textOf = ({ street1, street2, zip_code }: CustomerAddress) =>
  [street1, street2, zip_code].filter(Boolean).join(', ');
const savedAddresses = () => [...readAddresses().values()];

/** Opens the stores of the current address, or of another one. */
async function openStores(chance: Chance) {
  await goHome();
  const addresses = savedAddresses().filter(({ zip_code }) => zip_code.startsWith('787'));
  const address = chance() < 0.3 ? chance.pick(addresses) : undefined;
  open('ChangeStore', address && { address });
  return address ? `, for ${textOf(address)}` : '';
}

export const stores: Area = {
  gestures: {
    async changeStore(chance) {
      const where = await openStores(chance);
      const name = chance.pick(STORES);
      if (!(await press(named('change to', name), 5000))) return;
      tell(`Changes to ${name}${where}`);
      await wait(chance.pick([0, 300, 3000]));
    },
    async pickUp(chance) {
      const where = await openStores(chance);
      if (!(await press('Pickup tab', 5000))) return;
      const place = chance.pick([/5 Oak Avenue/, /800 Lamar/]);
      if (!(await press(place, 1000))) return;
      tell(`Picks up at ${place.source}${where}`);
      await wait(chance.pick([0, 300, 3000]));
    },
    async addAddress(chance) {
      const street = chance.pick(STREETS);
      if (savedAddresses().some(({ street1 }) => street1 === street)) return;
      await goHome();
      open('Addresses', { screen: 'EditAddress' } as never);
      await type('Street address', street);
      await type('City', 'Austin');
      await type('State', 'TX');
      await type('Zip code', chance.pick(['78701', '78702']));
      if (!(await press('Save'))) return;
      tell(`Adds the address ${street}`);
      want('CUSTOMER_FETCH_ADDRESSES POST');
      await wait(chance.pick([100, 3000]));
    },
    async editAddress(chance) {
      const address = chance.pick(savedAddresses());
      if (!address) return;
      const street2 = `Floor ${chance.below(30)}`;
      await goHome();
      open('Addresses', { screen: 'EditAddress', params: { address } } as never);
      await type(/^Apartment/, street2);
      if (!(await press('Save'))) return;
      tell(`Changes ${textOf(address)} to ${street2}`);
      wish(`address ${address.id}`, textOf({ ...address, street2 }));
      await wait(chance.pick([100, 3000]));
    },
    async deleteAddress() {
      await goHome();
      open('Account', { screen: 'Addresses' });
      if (!(await press('Delete', 3000))) return;
      tell('Deletes an address');
      await wait(1200);
    },
  },
  show: () => {
    const { store_id, store_location_id, deliveryPreference } = getGroceryStore(state());
    return {
      store: `${store_id}, ${store_location_id}, ${deliveryPreference}`,
      'current address': String(getDefaultShoppingAddressId(state())),
    };
  },
  useShown: () => {
    const addresses = [...(useAddressesQuery().data?.values() ?? [])];
    return {
      addresses: addresses.map(({ id }) => id).join(', '),
      ...Object.fromEntries(addresses.map((address) => [`address ${address.id}`, textOf(address)])),
    };
  },
};
