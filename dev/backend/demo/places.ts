import type { Id } from '../records/people';
import type { KeptStore, Place, StoreLocation, World } from '../world';

const AUSTIN = 71;
const SAN_FRANCISCO = 72;
const BOSTON = 73;

export const demoMetros = (): World['metros'] => ({
  [AUSTIN]: { id: AUSTIN, name: 'Austin' },
  [SAN_FRANCISCO]: { id: SAN_FRANCISCO, name: 'San Francisco Bay' },
  [BOSTON]: { id: BOSTON, name: 'Boston' },
});

const austin = (delivery: Id[], pickup: Id[] = []): Place => ({
  city: 'Austin',
  state: 'TX',
  timezone: 'America/Chicago',
  metro_id: AUSTIN,
  delivery,
  pickup,
});

export const demoPlaces = (): World['places'] => ({
  '78701': austin([1, 2, 3, 5, 12], [102, 103]),
  '78702': austin([1, 2]),
  '78703': austin([1]),
  '78664': { ...austin([1, 21, 22, 23, 24, 25, 26, 27, 28]), city: 'Round Rock' },
  '78799': austin([]),
  '94110': {
    city: 'San Francisco',
    state: 'CA',
    timezone: 'America/Los_Angeles',
    metro_id: SAN_FRANCISCO,
    delivery: [4],
    pickup: [],
  },
  '02134': {
    city: 'Boston',
    state: 'MA',
    timezone: 'America/New_York',
    metro_id: BOSTON,
    delivery: [4],
    pickup: [],
  },
});

function store(
  id: Id,
  name: string,
  description: string,
  background_color: string,
  details: Partial<KeptStore> = {},
): KeptStore {
  const delivery: StoreLocation = { id: id * 100 + 1, metro_id: AUSTIN };
  return {
    id,
    name,
    description,
    background_color,
    grocery: true,
    recently_launched: false,
    features: {},
    locations: [delivery],
    ...details,
  };
}
const newStore = (id: Id, name: string, description: string, color: string) =>
  store(id, name, description, color, { recently_launched: true });

export function demoStores(): World['stores'] {
  const stores = [
    store(1, 'Green Market', 'Fresh food from near and far', '#2F7D4F', {
      featured_categories: [12, 16],
      locations: [
        { id: 101, metro_id: AUSTIN },
        {
          id: 102,
          metro_id: AUSTIN,
          pickup: { address: '5 Oak Avenue, Austin TX, 78702', distance_amount: 1.2 },
        },
        {
          id: 103,
          metro_id: AUSTIN,
          pickup: {
            address: '800 Lamar Boulevard, Suite 4, Austin TX, 78703',
            distance_amount: 2.6,
          },
        },
      ],
    }),
    store(2, 'Corner Foods', 'Everyday groceries at everyday prices', '#B4552D', {
      price_factor: 1.1,
      delivery_fee_message: 'Prices here are higher than in the store.',
    }),
    store(3, 'Wide Street Grocer', 'Big packs for big families', '#2B5C9E', {
      features: { show_larger_time_window: true },
      gives_bonus_pass: true,
    }),
    store(4, 'Bay Grocers', 'The best of both coasts', '#1F6F8B', {
      locations: [
        { id: 401, metro_id: SAN_FRANCISCO },
        { id: 402, metro_id: BOSTON },
      ],
    }),
    store(5, 'Night Pantry', 'Snacks and staples after dark', '#3B3A63', { has_no_windows: true }),
    store(12, 'Vitamin House', 'Vitamins, teas and wellness', '#6B8E23', { grocery: false }),
    newStore(21, 'Prairie Fresh', 'Vegetables from Texan farms', '#4C8C4A'),
    newStore(22, 'The Bread Room', 'Baked this morning', '#A8703A'),
    newStore(23, 'Sunny Side Market', 'Breakfast, all day', '#D08A1D'),
    newStore(24, 'Blue Door Deli', 'Cheese, cold cuts and olives', '#35618E'),
    newStore(25, 'Little Orchard', 'Fruit in season', '#9C3D54'),
    newStore(26, 'Harvest Hall', 'A farmers’ market under one roof', '#6D6A2F'),
    newStore(27, 'Pepper & Lime', 'Everything for Mexican cooking', '#2F8F6B'),
    newStore(28, 'Twin Creek Foods', 'Organic, from the next valley', '#55708F'),
  ];
  return Object.fromEntries(stores.map((one) => [one.id, one]));
}
