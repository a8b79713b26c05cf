import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setCustomParameters } from '../../analytics/medallia';
import { quietly } from '../../platform/quietly';
import { getUserId } from '../../user/userSelectors';

const STAY_MS = 10_000;

/** Who has stayed on the screen for a while may be invited to a survey, until they leave it. */
export function useBuyAgainSurvey() {
  const isFocused = useIsFocused();
  const userId = useSelector(getUserId);
  useEffect(() => {
    if (!isLarkoApp || !isFocused || !userId) return;
    const allow = (isAllowed: boolean) =>
      quietly(() =>
        setCustomParameters({ buy_again_survey: `${isAllowed}`, customer_id: `${userId}` }),
      );
    const timer = setTimeout(() => allow(true), STAY_MS);
    return () => {
      clearTimeout(timer);
      allow(false);
    };
  }, [isFocused, userId]);
}
