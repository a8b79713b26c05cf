import { usePreferencesSurveyQuery } from '../../preferences/usePreferencesSurveyQuery';
import type { ProductRecord } from '../../products/ProductRecord';

/** What suits the customer's diet: as the server says, and by the saved answers only where it says nothing at all. */
export function useDietaryMatches({ nutrition_attributes_for_you, attributes }: ProductRecord) {
  const { general_diet = [], food_label = [] } = usePreferencesSurveyQuery().data?.selections ?? {};
  const chosen = [...general_diet, ...food_label];
  return nutrition_attributes_for_you ?? attributes.filter(({ slug }) => chosen.includes(slug));
}
