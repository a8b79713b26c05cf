import { DAY, instantIn } from '../instant';
import type { Id } from '../records/people';
import type { KeptGroup, World } from '../world';

const GREEK_YOGURT = 10012;
const LAGER = 10017;
const LENTILS = 10036;

/** One product has a suggestion that the app must refuse, one has none at all. */
export function demoBackupSuggestions(products: World['products']): World['backup_suggestions'] {
  const yogurts = Object.values(products)
    .filter(({ id, name }) => id !== GREEK_YOGURT && name.endsWith('yogurt'))
    .map(({ id }) => id);
  return { [GREEK_YOGURT]: [...yogurts.slice(0, 5), LAGER], [LENTILS]: [] };
}

const group = (id: Id, title: string, products: [Id, quantity: number][]): KeptGroup => ({
  id,
  title,
  description: '',
  products: products.map(([product_id, quantity]) => ({ product_id, quantity })),
});

/** The favorites, backups and survey answers of the demo world's people. */
export function addDemoPreferences({ customers }: World) {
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
  ana.backups = { 101: { 10013: 10043, 10014: 10042, 10015: 'do_not_sub' } };
  eli.survey = {
    first_taken_at: instantIn(-100 * DAY),
    ignored_at: null,
    selections: {
      product: { grocery: { general_diet: [{ id: 'paleo' }, { id: 'vegan' }], food_label: [] } },
    },
  };
}
