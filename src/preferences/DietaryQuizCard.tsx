import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { SearchQuery } from '../catalog/queryBuilder';
import { COLUMN_WIDTH } from '../components/page/PageContext';
import { Image } from '../components/pictures/Image';
import { cls } from '../components/theme/classes';
import picture from '../images/dietary-preferences.png';
import { useGroceryStore } from '../stores/useGroceryStore';
import { getIsAnonymousUser } from '../user/userSelectors';
import { trackCardViewed } from './dietary/dietaryAnalytics';
import { QuestionPanel, ThankYouPanel } from './dietary/QuizCardPanels';
import { useIgnorePreferencesSurveyMutation } from './preferencesSurveyMutations';
import { usePreferencesSurveyOptionsQuery } from './usePreferencesSurveyOptionsQuery';
import { usePreferencesSurveyQuery } from './usePreferencesSurveyQuery';

interface DietaryQuizCardProps {
  query?: SearchQuery;
  /** Which search from the search bar this is; 0 until that is known. */
  searchCount: number;
}
const ASKING_SEARCHES = [1, 3];
const AT_THE_EDGE = { right: 0, aspectRatio: 71 / 66 };

/** Above the products of a search: asks for dietary preferences, until the customer has given or declined them. */
export function DietaryQuizCard(props: DietaryQuizCardProps) {
  usePreferencesSurveyOptionsQuery(); // so that the quiz opens with its choices
  const { mutate: sendDecline } = useIgnorePreferencesSurveyMutation();
  const [isDeclined, setIsDeclined] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  const isShown = useIsTimeToAsk(props) && !isDismissed;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isShown && isFocused) trackCardViewed();
  }, [isShown, isFocused]);

  // The decline waits for the end of the thanks, which its answer would take away.
  const isSent = useRef(false);
  const dismiss = () => {
    setIsDismissed(true);
    if (!isSent.current) sendDecline();
    isSent.current = true;
  };
  const leave = useEffectEvent(() => {
    if (isShown && isDeclined) dismiss();
  });
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  if (!isShown) return null;
  return (
    <View style={cls('wp100 bg-WHITE')}>
      <View style={[cls('gutter pb2'), { maxWidth: COLUMN_WIDTH }]}>
        <View testID="dietary-quiz-card" style={cls('flx-row br2 layer_1')}>
          <View style={cls('wp70 jcc gutter pr0')}>
            {isDeclined ? (
              <ThankYouPanel onClose={dismiss} />
            ) : (
              <QuestionPanel onDecline={() => setIsDeclined(true)} />
            )}
          </View>
          <View style={cls('flx-i ma1')}>
            <View style={[cls('absolute hp100 max-wp100'), AT_THE_EDGE]}>
              <Image source={picture} style={cls('absolute wp100 hp100 rm-contain')} />
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}

/** A survey that has not been read counts as one that was never answered. */
function useIsTimeToAsk({ query, searchCount }: DietaryQuizCardProps) {
  const survey = usePreferencesSurveyQuery().data;
  const isGuest = useSelector(getIsAnonymousUser);
  const { store } = useGroceryStore();
  if (isGuest || survey?.first_taken_at || survey?.ignored_at) return false;
  return !!query?.usedSearchBar && !!store.grocery && ASKING_SEARCHES.includes(searchCount);
}
