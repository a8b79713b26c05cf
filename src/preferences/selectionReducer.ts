/** What the survey screen holds until it is saved: ids, in the order chosen. It never reaches the store. */
export interface PreferencesSelection {
  selectedDiets: string[];
  selectedFoodLabels: string[];
}

const PREFERENCES = {
  ADD_SELECTED_DIET: 'ADD_SELECTED_DIET',
  REMOVE_SELECTED_DIET: 'REMOVE_SELECTED_DIET',
  ADD_SELECTED_FOOD_LABEL: 'ADD_SELECTED_FOOD_LABEL',
  REMOVE_SELECTED_FOOD_LABEL: 'REMOVE_SELECTED_FOOD_LABEL',
} as const;
export interface SelectionAction {
  type: keyof typeof PREFERENCES;
  payload: string;
}

const actionOf =
  (type: SelectionAction['type']) =>
  (id: string): SelectionAction => ({ type, payload: id });
export const addSelectedDiet = actionOf(PREFERENCES.ADD_SELECTED_DIET);
export const removeSelectedDiet = actionOf(PREFERENCES.REMOVE_SELECTED_DIET);
export const addSelectedFoodLabel = actionOf(PREFERENCES.ADD_SELECTED_FOOD_LABEL);
export const removeSelectedFoodLabel = actionOf(PREFERENCES.REMOVE_SELECTED_FOOD_LABEL);

const without = (ids: string[], id: string) => ids.filter((other) => other !== id);

export function selectionReducer(
  state: PreferencesSelection,
  { type, payload: id }: SelectionAction,
): PreferencesSelection {
  const { selectedDiets, selectedFoodLabels } = state;
  switch (type) {
    case PREFERENCES.ADD_SELECTED_DIET:
      return { ...state, selectedDiets: [...without(selectedDiets, id), id] };
    case PREFERENCES.REMOVE_SELECTED_DIET:
      return { ...state, selectedDiets: without(selectedDiets, id) };
    case PREFERENCES.ADD_SELECTED_FOOD_LABEL:
      return { ...state, selectedFoodLabels: [...without(selectedFoodLabels, id), id] };
    case PREFERENCES.REMOVE_SELECTED_FOOD_LABEL:
      return { ...state, selectedFoodLabels: without(selectedFoodLabels, id) };
    default:
      return state;
  }
}
