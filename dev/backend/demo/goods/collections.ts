import type { Id } from '../../records/people';
import type { Goods } from '../../shop/goods';

export function demoCollections(): Goods['collections'] {
  const collection = (id: Id, name: string, product_ids: Id[]) => ({ id, name, product_ids });
  const collections = [
    collection(4001, 'Breakfast favorites', [10019, 10020]),
    collection(4002, 'Snacks to share', [10020, 10026]),
    collection(4003, 'Lunch box snacks', [10021]),
  ];
  return Object.fromEntries(collections.map((one) => [one.id, one]));
}
