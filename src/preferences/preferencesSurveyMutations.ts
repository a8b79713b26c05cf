import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { duringSession } from '../net/duringSession';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { reloadQueries } from '../net/reloadQueries';
import { getUserId } from '../user/userSelectors';
import type { PreferencesChoice, PreferencesSurveyRecord } from './PreferencesSurveyRecord';
import { ignorePreferencesSurvey, updatePreferencesSurvey } from './preferencesSurveyRequests';

/** Nobody waits for the answers. */
function readAgain(...names: string[]) {
  for (const name of names) void reloadQueries([name]);
}

export function useIgnorePreferencesSurveyMutation() {
  const customerId = useSelector(getUserId);
  return useMutation({
    mutationFn: () => ignorePreferencesSurvey(customerId!),
    onSettled: () => readAgain(QUERIES.PREFERENCE_SURVEYS),
  });
}

const SAVING = { mutationKey: [QUERIES.PREFERENCE_SURVEYS] };

/** Also by a screen that has been left. */
export const useIsSavingPreferencesSurvey = () => useIsMutating(SAVING) > 0;

/** The answers decide what is "For you" on the home page and in every search. Gives what was saved. */
export function useUpdatePreferencesSurveyMutation() {
  const customerId = useSelector(getUserId);
  return useMutation({
    ...SAVING,
    mutationFn: async (getChoice: () => Promise<PreferencesChoice>) => {
      const choice = await duringSession()(getChoice());
      await updatePreferencesSurvey(customerId!, choice);
      return choice;
    },
    onSuccess: (selections) => {
      // Reading it again may be slow: until then nobody is asked anew, nor starts from the former answers.
      const now = new Date().toISOString();
      queryClient.setQueryData<PreferencesSurveyRecord>(
        [QUERIES.PREFERENCE_SURVEYS, customerId],
        (survey) => ({ ...survey, first_taken_at: survey?.first_taken_at ?? now, selections }),
      );
      readAgain(QUERIES.PREFERENCE_SURVEYS, QUERIES.HOME_SHELVES, QUERIES.SEARCH);
    },
  });
}
