import type { Goods } from '../../shop/goods';

export const demoSearchTerms = (): Goods['search_terms'] => ({
  standard: ['milk', 'bananas', 'eggs', 'bread', 'coffee', 'chicken', 'apples', 'ice cream'],
  endcaps: {
    milk: [
      {
        id: 701,
        title: 'Coffee to go with it',
        query: 'coffee',
        category_id: 1703,
        slot_position: 4,
        slot_size: 2,
        version: 1,
      },
      {
        id: 702,
        title: 'Breakfast is ready',
        query: 'breakfast',
        category_id: 1501,
        slot_position: 12,
        slot_size: 3,
        version: 1,
      },
      {
        id: 703,
        title: 'Something sweet',
        query: 'sweets',
        category_id: 1603,
        slot_position: 8,
        slot_size: 2,
        version: 2,
      },
    ],
  },
  shelves: { party: [22, 1303, 1601, 1701] },
});
