/*
 * Builds the category tree of the shop from a flat table in which the ids themselves hold the
 * hierarchy. demoCategories reads each parent out of the id and returns a record keyed by id, with
 * a few settings added by hand. The category numbers of the aisles refer to these ids, so
 * renumbering a row here means changing its aisles too.
 */
import type { Id } from '../../records/people';
import type { Goods, KeptCategory } from '../../shop/goods';

/** A child's id is that of its parent with two more digits. */
const TREE: [id: Id, name: string, motif: string][] = [
  [11, 'Produce', '🥕'],
  [1101, 'Fruit', '🍓'],
  [110101, 'Orchard fruit', '🍎'],
  [110102, 'Berries & grapes', '🫐'],
  [110103, 'Citrus', '🍊'],
  [110104, 'Tropical & melons', '🍍'],
  [1102, 'Vegetables', '🥦'],
  [1103, 'Greens & herbs', '🥬'],
  [12, 'Dairy', '🐄'],
  [1201, 'Milk', '🥛'],
  [1202, 'Cheese', '🧀'],
  [1203, 'Yogurt & more', '🥚'],
  [13, 'Bakery', '🥖'],
  [1301, 'Bread', '🍞'],
  [1302, 'Pastries', '🥐'],
  [1303, 'Cakes & pies', '🍰'],
  [14, 'Meat', '🍖'],
  [1401, 'Beef & pork', '🥩'],
  [1402, 'Poultry', '🍗'],
  [1403, 'Seafood', '🦐'],
  [15, 'Pantry', '🥫'],
  [1501, 'Breakfast', '🥣'],
  [1502, 'Grains & beans', '🍚'],
  [1503, 'Cooking & baking', '🧂'],
  [16, 'Snacks', '🍿'],
  [1601, 'Salty snacks', '🥨'],
  [1602, 'Nuts & bars', '🥜'],
  [1603, 'Sweets', '🍫'],
  [17, 'Drinks', '🧃'],
  [1701, 'Water & soda', '🥤'],
  [1702, 'Juice', '🍹'],
  [1703, 'Hot drinks', '☕'],
  [18, 'Beer & wine', '🍻'],
  [1801, 'Beer', '🍺'],
  [1802, 'Wine', '🍷'],
  [1803, 'Cider & sparkling', '🥂'],
  [19, 'Frozen', '🧊'],
  [1901, 'Frozen desserts', '🍨'],
  [1902, 'Frozen meals', '🍕'],
  [1903, 'Frozen sides', '🍟'],
  [20, 'Household', '🧺'],
  [2001, 'Cleaning', '🧽'],
  [2002, 'Paper goods', '🧻'],
  [2003, 'Bath & body', '🧴'],
  [21, 'Clothing', '🧥'],
  [2101, 'Everyday wear', '👕'],
  [2102, 'Socks & shoes', '🧦'],
  [2103, 'Accessories', '🧢'],
  [22, 'Party supplies', '🎉'],
];
/**
 * Compared with the start of the id as text, so it takes in 18 itself and 1801 to 1803 below it,
 * and would take in any deeper level as well.
 */
const BEER_AND_WINE = '18';

/**
 * Makes a new record on each call, so a caller that changes one doesn't affect the next.
 * Whole-number keys are listed in ascending order, not in that of the table: going through the
 * record gives 11 to 22, then 177, then 1101 and onwards.
 */
export function demoCategories(): Goods['categories'] {
  // Deals stands outside the table because its id doesn't follow the rule for parents: 177 divided
  // by 100 would place it under a category 1 that doesn't exist.
  const categories: Record<Id, KeptCategory> = {
    177: { id: 177, name: 'Deals', motif: '🏷️', is_sale_category: true },
  };
  // Dropping the last two digits gives the parent: 110101 leads to 1101, and that to 11. For 11
  // the result is 0, which becomes undefined and marks a top category.
  for (const [id, name, motif] of TREE)
    categories[id] = {
      id,
      name,
      motif,
      parent_id: Math.floor(id / 100) || undefined,
      terms_required: String(id).startsWith(BEER_AND_WINE),
    };
  // These two lines rely on the loop having filled in 11 and 12; without those rows in the table
  // they would throw. The settings land on the top category alone and are not copied to its
  // children.
  categories[11]!.has_visual_facets = true;
  categories[12]!.alias = 'Dairy & eggs';
  return categories;
}
