import { firstGroup } from '../answers/favorites';
import { DAY, instantIn } from '../instant';
import type { AuthChannel, Feature, Id } from '../records/people';
import type { Account, KeptAddress, World } from '../world';
import { demoWallet } from './wallets';

export const USUAL_FEATURES: Partial<Record<Feature, boolean>> = {
  allow_alcohol_pickup: true,
  velbin_membership_cancellation: true,
  velbin_order_reschedule_ux: true,
  frontend_dietary_preferences_new_banner: true,
  frontend_dietary_preferences_home_banner: true,
};

const daysAgo = (days: number) => instantIn(-days * DAY);

const CITIES: Record<string, [city: string, state: string]> = {
  '78701': ['Austin', 'TX'],
  '78702': ['Austin', 'TX'],
  '78664': ['Round Rock', 'TX'],
  '94110': ['San Francisco', 'CA'],
  '02134': ['Boston', 'MA'],
};
type Lines = [street1: string, zip_code?: string, street2?: string];

/** Up to three addresses each: 2001 to 2003 are those of 1001. */
const addressesOf = (customerId: Id, addresses: Lines[]): KeptAddress[] =>
  addresses.map(([street1, zip_code = '78701', street2 = ''], index) => {
    const [city, state] = CITIES[zip_code]!;
    const id = 2001 + (customerId - 1001) * 3 + index;
    return { id, street1, street2, city, state, zip_code, order_delivery_type: 'standard' };
  });

/** Shops at store 1 for the first address, unless told otherwise. */
function person(id: Id, name: string, homes: Lines[], details: Partial<Account> = {}): Account {
  const addresses = addressesOf(id, homes);
  const customer: Account = {
    id,
    name,
    email: `${name.split(' ')[0]!.toLowerCase()}@example.com`,
    phone: `51255501${String(id).slice(-2)}`,
    created_at: daysAgo(400),
    default_shopping_address_id: addresses[0]?.id,
    order_delivery_type: 'standard',
    store_id: 1,
    store_location_id: 101,
    metro_id: 71,
    addresses: {},
    favorites: [firstGroup(4000 + id)],
    second_factor: { status: 'off', channels: [] },
    social_identities: [],
    ...demoWallet(id),
    ...details,
    features: { ...USUAL_FEATURES, ...details.features },
  };
  const { store_id, store_location_id } = customer;
  for (const address of addresses) customer.addresses[address.id] = address;
  if (addresses[0]) Object.assign(addresses[0], { store_id, store_location_id });
  return customer;
}

const NO_STORE = { store_id: undefined, store_location_id: undefined, metro_id: undefined };
const channel = (id: Id, value: string, isDefault: boolean): AuthChannel => ({
  id,
  type: 'email',
  value,
  default: isDefault,
});

/** Everybody of the demo world, each made for something. */
export function demoCustomers(): World['customers'] {
  const people = [
    person(1001, 'Ana Souza', [
      ['214 Willow Street'],
      ['1100 East Sixth Street', '78702'],
      ['75 Harvard Avenue', '02134', 'Apt 3'],
    ]),
    person(1002, 'Ben Ortiz', [['36 Rainey Street']]),
    person(1003, 'Cleo Park', [['9 Sabine Street']], { phone: '', created_at: daysAgo(0) }),
    person(1004, 'Dee Novak', [['410 Nueces Street']], { exempt: true }),
    person(1005, 'Eli Brandt', [['77 Trinity Street', '78701', 'Floor 12']], {
      features: { frontend_visa_offer: true },
    }),
    person(1006, 'Fay Lind', [['18 San Marcos Street']]),
    person(1007, 'Gus Moretti', [['230 Brazos Street']]),
    person(1008, 'Hal Weber', [['61 Red River Street']]),
    person(1009, 'Ida Kim', [['5 Comal Street']], {
      second_factor: {
        status: 'on',
        channels: [
          channel(501, 'ida@example.com', true),
          channel(502, 'ida.kim@example.com', false),
        ],
      },
    }),
    person(1010, 'Jon Reyes', [['840 Lavaca Street']], {
      second_factor: {
        status: 'pending',
        channels: [channel(503, 'jon@example.com', true)],
        code_sent_to: 503,
      },
    }),
    person(1011, 'Kim Adler', [['12 Pearl Street'], ['902 Holly Street', '78702']], {
      ...NO_STORE,
      default_shopping_address_id: undefined,
    }),
    person(1012, 'Lea Moon', [['27 Guadalupe Street']], NO_STORE),
    person(1013, 'Max Fisher', [['300 Colorado Street']], {
      order_delivery_type: 'pickup',
      features: { allow_alcohol_pickup: false },
    }),
    person(1014, 'Nell Garza', [['1500 Chisholm Trail', '78664']]),
    person(1015, 'Otto Lang', [['48 Waller Street']]),
    person(1016, 'Pia Costa', [['3150 Mission Street', '94110']], {
      store_id: 4,
      store_location_id: 401,
      metro_id: 72,
    }),
    person(1017, 'Quinn Hale', [['19 Navasota Street']]),
    person(1018, 'Rosa Vega', [['66 Chicon Street']], {
      series_discount: 12.7,
      features: { mobile_leadgen: true },
    }),
    person(1019, 'Sam Stone', [['708 Rio Grande Street']], {
      email: 'Sam.Stone@Example.com',
      phone: '15125550119',
    }),
    person(1020, 'Tess Quinn', [['2 Medina Street']]),
    person(1021, 'Uma Shah', [['515 Congress Avenue']], {
      social_identities: ['apple:known', 'gplus:known', 'facebook:known'],
    }),
    person(1022, 'Wes Hart', [['101 Bowie Street']], { email: 'wes@staff.example.com' }),
    person(1023, 'Yan Lu', [['88 Brighton Avenue', '02134']], {
      store_id: 4,
      store_location_id: 402,
      metro_id: 73,
    }),
  ];
  const max = people.find(({ id }) => id === 1013)!;
  Object.assign(max.addresses[max.default_shopping_address_id!]!, {
    order_delivery_type: 'pickup',
    pickup_store_location_id: 102,
  });
  return Object.fromEntries(people.map((one) => [one.id, one]));
}
