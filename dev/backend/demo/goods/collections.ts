import type { Id } from '../../records/people';
import type { Goods } from '../../shop/goods';
import { type Brand, BRANDS } from './brands';
import { idsNamed } from './idsNamed';
import { THEMES } from './THEMES';

/** Each with the emoji of its logo. */
const SHOWN_BRANDS: [Brand, string][] = [
  ['Blue Barn', '🐄'],
  ['Meadow', '🌼'],
  ['Sunrise', '🌞'],
  ['Hill Roast', '☕'],
  ['Nutwood', '🐿️'],
  ['Polarine', '🐧'],
];

export function demoCollections(products: Goods['products']): Goods['collections'] {
  const picked = (id: Id, name: string, names: string[]) => ({
    id,
    name,
    product_ids: idsNamed(products, ...names),
  });
  const collections = [
    picked(4001, 'Breakfast favorites', [
      'Corn flakes',
      'Granola',
      'Rolled oats',
      'Berry muesli',
      'Pancake mix',
      'Maple syrup',
      'Strawberry jam',
      'Orange juice',
    ]),
    picked(4002, 'Snacks to share', [
      'Granola',
      'Chips',
      'Movie night popcorn',
      'Cheese puffs',
      'Barbecue kettle crisps',
      'Texas pecans',
      'Gummy bears',
    ]),
    picked(4003, 'Lunch box snacks', ['Oat bars']),
    ...SHOWN_BRANDS.map(([brand, motif], index) => ({
      id: 4101 + index,
      name: brand,
      look: { colour: BRANDS[brand], motifs: [motif] },
      product_ids: Object.values(products)
        .filter(({ brand_name }) => brand_name === brand)
        .map(({ id }) => id),
    })),
    ...THEMES.map(({ products: names, ...theme }) => ({
      ...theme,
      product_ids: idsNamed(products, ...names.split(', ')),
    })),
  ];
  return Object.fromEntries(collections.map((one) => [one.id, one]));
}
