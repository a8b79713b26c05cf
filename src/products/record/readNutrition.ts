/*
 * Lists nutrition by entry, or makes a single entry from the product's own ingredients when the
 * server sends no details.
 */
import type { NutritionEntry } from '../ProductRecord';
import type { ServerProduct } from '../ServerProduct';

export function readNutrition(product: ServerProduct): NutritionEntry[] {
  const entries = product.nutritional_details?.products ?? [];
  if (!entries.length)
    return product.ingredients ? [{ ingredients: product.ingredients, nutritionLabels: [] }] : [];

  // An allergen or choking text on the product blanks the warnings of every entry.
  const hasOwnWarnings = product.choking_hazard || product.allergen_info;
  return entries.map(({ name, ingredients, warnings, audience, labels }) => ({
    name,
    ingredients,
    warnings: hasOwnWarnings ? '' : warnings,
    nutritionLabels: audience && labels?.length ? [{ audience, labels }] : [],
  }));
}
