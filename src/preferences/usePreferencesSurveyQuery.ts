import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { QUERIES } from '../net/QUERIES';
import { getUserId } from '../user/userSelectors';
import { fetchPreferencesSurvey } from './preferencesSurveyRequests';

/** How the customer eats, and whether they took or declined the survey. */
export function usePreferencesSurveyQuery() {
  const customerId = useSelector(getUserId);
  return useQuery({
    queryKey: [QUERIES.PREFERENCE_SURVEYS, customerId],
    queryFn: () => fetchPreferencesSurvey(customerId!),
    enabled: Boolean(customerId),
  });
}
