import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import { GetConfig, PostConfig, PutConfig } from '../net/RequestConfig';
import { sendChange } from '../net/settle';
import {
  normalizeSurvey,
  type PreferencesChoice,
  type PreferencesSurveyOptions,
  prepareSelectionsForUpdate,
  type ServerSurvey,
} from './PreferencesSurveyRecord';

const SURVEY_NAME = 'product_preferences';
const pathOf = (endpoint: string, customerId: number) =>
  fillPath(endpoint, customerId, SURVEY_NAME);

export async function fetchPreferencesSurvey(customerId: number) {
  const path = pathOf(ENDPOINT.PREFERENCES_SURVEY, customerId);
  const { body } = await fetchWithAuth<ServerSurvey | ''>(path, { method: 'GET' });
  return normalizeSurvey(body);
}

export async function fetchPreferencesSurveyOptions(customerId: number) {
  const path = pathOf(ENDPOINT.PREFERENCES_SURVEY_OPTIONS, customerId);
  const { body } = await fetchWithAuth<PreferencesSurveyOptions>(path, { method: 'GET' });
  return body;
}

const readingOf = (customerId: number) =>
  GetConfig({ endpoint: pathOf(ENDPOINT.PREFERENCES_SURVEY, customerId) });

export async function ignorePreferencesSurvey(customerId: number) {
  const endpoint = pathOf(ENDPOINT.PREFERENCES_IGNORE_SURVEY, customerId);
  await sendChange<unknown, ServerSurvey | ''>(PostConfig({ endpoint }), {
    read: readingOf(customerId),
    find: (survey) => (survey && survey.ignored_at) || undefined,
  });
}

const textOf = ({ general_diet, food_label }: PreferencesChoice) =>
  JSON.stringify([general_diet, food_label]);

export async function updatePreferencesSurvey(customerId: number, choice: PreferencesChoice) {
  const endpoint = pathOf(ENDPOINT.PREFERENCES_SURVEY, customerId);
  const payload = prepareSelectionsForUpdate(choice);
  await sendChange<unknown, ServerSurvey | ''>(PutConfig({ endpoint, payload }), {
    read: readingOf(customerId),
    find: (survey) => textOf(normalizeSurvey(survey).selections) === textOf(choice) || undefined,
  });
}
