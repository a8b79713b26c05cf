/** One value for each of the survey's two questions. */
interface Questions<Value> {
  general_diet: Value;
  food_label: Value;
}
/** How the server nests them. */
interface Nested<Value> {
  product: { grocery: Value };
}

/** The ids of what the customer chose. */
export type PreferencesChoice = Questions<string[]>;

export interface PreferencesSurveyRecord {
  first_taken_at?: string | null;
  /** When the customer declined to take it. */
  ignored_at?: string | null;
  selections: PreferencesChoice;
}
export interface ServerSurvey extends Omit<PreferencesSurveyRecord, 'selections'> {
  selections?: { product?: { grocery?: Partial<Questions<{ id: string }[] | null>> } } | null;
}

export interface PreferenceOption {
  /** The `slug` of the product attribute that it stands for. */
  id: string;
  name: string;
}
export type PreferencesSurveyOptions = Nested<Questions<PreferenceOption[]>>;

/** An answer without a body is a survey that nobody has taken. */
export function normalizeSurvey(body: ServerSurvey | ''): PreferencesSurveyRecord {
  const survey = body || {};
  const idsOf = (question: keyof PreferencesChoice) =>
    survey.selections?.product?.grocery?.[question]?.map(({ id }) => id) ?? [];
  return {
    ...survey,
    selections: { general_diet: idsOf('general_diet'), food_label: idsOf('food_label') },
  };
}

export function prepareSelectionsForUpdate({ general_diet, food_label }: PreferencesChoice) {
  const entriesOf = (ids: string[]) => ids.map((id) => ({ id }));
  const grocery = { general_diet: entriesOf(general_diet), food_label: entriesOf(food_label) };
  return { selections: { product: { grocery } } };
}
