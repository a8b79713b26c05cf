import { DAY, instantIn } from '../instant';
import type { Id } from '../records/people';
import type { KeptProduct } from '../shop/goods';
import type { KeptGroup, World } from '../world';

const GREEK_YOGURT = 10012;
const LAGER = 10017;
const LENTILS = 10036;

const inStockBeside = (products: World['products'], product: KeptProduct) =>
  Object.values(products)
    .filter((one) => one !== product && one.category_id === product.category_id && !one.oos)
    .map(({ id }) => id);

/** One product has a suggestion that the app must refuse, one has none at all. */
export const demoBackupSuggestions = (
  products: World['products'],
): World['backup_suggestions'] => ({
  [GREEK_YOGURT]: [
    ...inStockBeside(products, products[GREEK_YOGURT]!).reverse().slice(0, 5),
    LAGER,
  ],
  [LENTILS]: [],
});

const group = (id: Id, title: string, products: [Id, quantity: number][]): KeptGroup => ({
  id,
  title,
  description: '',
  products: products.map(([product_id, quantity]) => ({ product_id, quantity })),
});

/** The favorites, backups and survey answers of the demo world's people. */
export function addDemoPreferences({ customers, products }: World) {
  const [ana, eli] = [customers[1001]!, customers[1005]!];
  ana.favorites = [
    group(5001, 'Weekly', [
      [10001, 2],
      [10002, 1],
      [10003, 2],
      [10005, 0.5],
      [10010, 1],
      [10027, 3],
    ]),
    group(5031, 'Baking', [[10009, 2]]),
    group(5032, 'Party', []),
  ];
  // For butter one that can be had, for pasta sauce one that is gone, for broth none, please.
  const beside = inStockBeside(products, products[10013]!);
  const otherButter = beside.find((id) => /butter$/i.test(products[id]!.name)) ?? beside[0]!;
  ana.backups = { 101: { 10013: otherButter, 10014: 10042, 10015: 'do_not_sub' } };
  eli.survey = {
    first_taken_at: instantIn(-100 * DAY),
    ignored_at: null,
    selections: {
      product: { grocery: { general_diet: [{ id: 'paleo' }, { id: 'vegan' }], food_label: [] } },
    },
  };
}
