import type { LabelRow, NutritionEntry } from '../../records/catalogue';

/** Of one serving: grams, but sodium in milligrams. */
export type Facts = [
  serving: string,
  fat: number,
  carbohydrate: number,
  sugars: number,
  protein: number,
  sodium: number,
];

const row = (name: string, amount: number, unit: string, daily?: number): LabelRow => ({
  name,
  value: `${Math.round(amount * 2) / 2}${unit}`,
  ...(daily && { daily_value: `${Math.round((100 * amount) / daily)}%` }),
  level: 0,
});
const partOf = (whole: LabelRow): LabelRow => ({ ...whole, level: 1 });

/** A whole label, worked out from the few numbers that tell one food from another. */
export function labelled(name: string, ingredients: string, facts: Facts): NutritionEntry {
  const [serving, fat, carbohydrate, sugars, protein, sodium] = facts;
  const calories = Math.round((9 * fat + 4 * (carbohydrate + protein)) / 10) * 10;
  return {
    name,
    ingredients,
    warnings: '',
    audience: 'Adults',
    labels: [
      { name: 'Serving size', value: serving, level: 0 },
      row('Calories', calories, ''),
      row('Total Fat', fat, 'g', 78),
      partOf(row('Saturated Fat', fat * 0.4, 'g', 20)),
      partOf(row('Trans Fat', 0, 'g')),
      row('Sodium', Math.round(sodium / 5) * 5, 'mg', 2300),
      row('Total Carbohydrate', carbohydrate, 'g', 275),
      partOf(row('Dietary Fiber', (carbohydrate - sugars) * 0.15, 'g', 28)),
      partOf(row('Total Sugars', sugars, 'g')),
      row('Protein', protein, 'g'),
    ],
  };
}

const ATTRIBUTES = {
  vegan: 'Vegan',
  vegetarian: 'Vegetarian',
  gluten_free: 'Gluten free',
  dairy_free: 'Dairy free',
  keto: 'Keto',
  organic: 'Organic',
  non_gmo: 'Non-GMO',
  fair_trade: 'Fair trade',
};
export type Diet = keyof typeof ATTRIBUTES;

export const attributesOf = (...slugs: Diet[]) =>
  slugs.map((slug) => ({ slug, tag: ATTRIBUTES[slug] }));
