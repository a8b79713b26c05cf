import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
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

export async function ignorePreferencesSurvey(customerId: number) {
  await fetchWithAuth(pathOf(ENDPOINT.PREFERENCES_IGNORE_SURVEY, customerId), { method: 'POST' });
}

export async function updatePreferencesSurvey(customerId: number, choice: PreferencesChoice) {
  await fetchWithAuth(pathOf(ENDPOINT.PREFERENCES_SURVEY, customerId), {
    method: 'PUT',
    body: JSON.stringify(prepareSelectionsForUpdate(choice)),
  });
}
