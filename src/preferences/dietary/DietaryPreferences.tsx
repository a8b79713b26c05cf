import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { showOkAlert } from '../../components/overlays/alerts';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { DismissablePageHeaderWithTitle } from '../../components/page-header/PageHeaderWithTitle';
import { Page } from '../../components/page/Page';
import { PageFooter } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { CommonRoutes } from '../../navigation/routes';
import { SessionOver } from '../../state/SessionOver';
import { TEXT } from '../../text/TEXT';
import { useUpdatePreferencesSurveyMutation } from '../preferencesSurveyMutations';
import type { PreferencesChoice } from '../PreferencesSurveyRecord';
import { trackSurveyButton, trackSurveySaved, trackSurveyViewed } from './dietaryAnalytics';
import { DietaryPreferencesError } from './DietaryPreferencesError';
import { LegalCopy } from './LegalCopy';
import { Question } from './Question';
import { useDietaryTexts } from './useDietaryTexts';
import { useSurveyAnswers } from './useSurveyAnswers';

const UNREADABLE = {
  title: TEXT.PREFERENCES_CANT_SEE_SELECTIONS_TITLE,
  description: TEXT.PREFERENCES_CANT_SEE_SELECTIONS_DESCRIPTION,
};
const NOT_SAVED = {
  title: TEXT.PREFERENCES_CANT_SAVE_SELECTIONS_TITLE,
  description: TEXT.PREFERENCES_CANT_SAVE_SELECTIONS_DESCRIPTION,
};

/** How the customer eats: a page of the account, or the same choices asked as a quiz. */
export function DietaryPreferences() {
  const navigation = useNavigation();
  const route = useRoute<RouteProp<CommonRoutes, 'DietaryPreferencesScreen'>>();
  const isQuiz = route.params?.isQuiz ?? false;
  const { description } = useDietaryTexts();
  const { diets, foodLabels, getChoice, isUnreadable, hasChanges, forgetChanges } =
    useSurveyAnswers();
  const { mutateAsync: update, isPending } = useUpdatePreferencesSurveyMutation();
  const [hasFailed, setHasFailed] = useState(false);
  useMount(trackSurveyViewed);

  const close = () => {
    navigation.goBack();
    trackSurveyButton('CLOSE', isQuiz);
  };
  const goOn = (choice: PreferencesChoice) => {
    if (navigation.isFocused()) {
      if (isQuiz) NavigationService.navigate('DietaryPreferencesConfirmedScreen');
      else navigation.goBack();
    }
    trackSurveySaved(choice, isQuiz);
    forgetChanges();
  };
  const tellFailure = (error: unknown) => {
    if (navigation.isFocused()) setHasFailed(true);
    else if (!(error instanceof SessionOver))
      void showOkAlert({ title: NOT_SAVED.title, body: NOT_SAVED.description });
  };
  const save = async () => {
    await update(getChoice).then(goOn, tellFailure);
    trackSurveyButton('SAVE', isQuiz);
  };

  if (isUnreadable) return <DietaryPreferencesError {...UNREADABLE} />;
  if (hasFailed) return <DietaryPreferencesError {...NOT_SAVED} />;
  return (
    <Page>
      {isQuiz ? (
        <CloseablePageHeaderWithSubtitle onClose={close} />
      ) : (
        <DismissablePageHeaderWithTitle title={TEXT.PREFERENCES_TITLE} onDismiss={close} />
      )}
      <PageScrollView isSaving={isPending} contentContainerStyle={cls('gutter')}>
        {!isQuiz && <Text style={cls('mb4 f_b1 GREY_9')}>{description}</Text>}
        <Question
          {...diets}
          isQuiz={isQuiz}
          title={isQuiz ? TEXT.PREFERENCES_QUIZ_QUESTION_1 : TEXT.PREFERENCES_DIET_HEADER}
        />
        <Question
          {...foodLabels}
          isQuiz={isQuiz}
          title={isQuiz ? TEXT.PREFERENCES_QUIZ_QUESTION_2 : TEXT.PREFERENCES_FOOD_LABELS_HEADER}
        />
        <LegalCopy />
      </PageScrollView>
      <PageFooter>
        <PrimaryButton
          type={BUTTON_VARIANTS.PURPLE_SECONDARY}
          text={TEXT.SAVE}
          disabled={!hasChanges}
          isInProgress={isPending}
          onPress={() => void save()}
        />
        <PrimaryButton
          type={BUTTON_VARIANTS.SECONDARY}
          text={TEXT.CLOSE}
          onPress={close}
          style={cls('mt2')}
        />
      </PageFooter>
    </Page>
  );
}
