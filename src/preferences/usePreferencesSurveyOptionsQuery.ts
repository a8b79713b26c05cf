import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { QUERIES } from '../net/QUERIES';
import { getUserId } from '../user/userSelectors';
import { fetchPreferencesSurveyOptions } from './preferencesSurveyRequests';

/** The diets and food labels on offer, in the order in which they are shown. */
export function usePreferencesSurveyOptionsQuery() {
  const customerId = useSelector(getUserId);
  return useQuery({
    queryKey: [QUERIES.PREFERENCE_SURVEYS_OPTIONS, customerId],
    queryFn: () => fetchPreferencesSurveyOptions(customerId!),
    enabled: Boolean(customerId),
  });
}
