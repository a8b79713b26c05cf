import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { getUserId } from '../user/userSelectors';
import type { PreferencesChoice, PreferencesSurveyRecord } from './PreferencesSurveyRecord';
import { ignorePreferencesSurvey, updatePreferencesSurvey } from './preferencesSurveyRequests';

/** Nobody waits for the answers. */
function readAgain(...names: string[]) {
  for (const name of names) void queryClient.invalidateQueries({ queryKey: [name] });
}

export function useIgnorePreferencesSurveyMutation() {
  const customerId = useSelector(getUserId);
  return useMutation({
    mutationFn: () => ignorePreferencesSurvey(customerId!),
    onSuccess: () => readAgain(QUERIES.PREFERENCE_SURVEYS),
  });
}

const SAVING = { mutationKey: [QUERIES.PREFERENCE_SURVEYS] };

/** Also by a screen that has been left. */
export const useIsSavingPreferencesSurvey = () => useIsMutating(SAVING) > 0;

/** The answers decide what is "For you" on the home page and in every search. */
export function useUpdatePreferencesSurveyMutation() {
  const customerId = useSelector(getUserId);
  return useMutation({
    ...SAVING,
    mutationFn: (choice: PreferencesChoice) => updatePreferencesSurvey(customerId!, choice),
    onSuccess: (_, selections) => {
      // Reading it again may be slow, or fail: the next edit must not start from the former answers.
      queryClient.setQueryData<PreferencesSurveyRecord>(
        [QUERIES.PREFERENCE_SURVEYS, customerId],
        (survey) => survey && { ...survey, selections },
      );
      readAgain(QUERIES.PREFERENCE_SURVEYS, QUERIES.HOME_SHELVES, QUERIES.SEARCH);
    },
  });
}
