import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MODAL_EVENTS, PREFERENCES_EVENTS, PREFERENCES_VALUES } from '../../analytics/vocabulary';
import type { PreferencesChoice } from '../PreferencesSurveyRecord';

const { DIETARY_BANNER, DIETARY_QUIZ, SOURCE, SHOP } = PREFERENCES_VALUES;
const { MODAL_MESSAGE_VIEWED, MODAL_BUTTON_CLICKED } = MODAL_EVENTS;

const message = (content: string, message_name: string, location: string = SHOP) => ({
  content,
  message_name,
  source: SOURCE,
  location,
});
/** A quiz counts as one of the search, wherever it was opened. */
const locationOf = (isQuiz: boolean) =>
  isQuiz ? PREFERENCES_VALUES.SEARCH : PREFERENCES_VALUES.DIETARY_PREFERENCES;

export const trackCardViewed = () =>
  AnalyticsService.track(MODAL_MESSAGE_VIEWED, message(DIETARY_BANNER, DIETARY_BANNER));

export const trackCardButton = (button: 'YES' | 'NO' | 'DONT_SHOW' | 'CLOSE') =>
  AnalyticsService.track(MODAL_BUTTON_CLICKED, message(DIETARY_BANNER, PREFERENCES_VALUES[button]));

export const trackSurveyViewed = () =>
  AnalyticsService.track(MODAL_MESSAGE_VIEWED, message(DIETARY_QUIZ, DIETARY_QUIZ));

export const trackSurveyButton = (button: 'SAVE' | 'CLOSE', isQuiz: boolean) =>
  AnalyticsService.track(
    MODAL_BUTTON_CLICKED,
    message(DIETARY_QUIZ, PREFERENCES_VALUES[button], locationOf(isQuiz)),
  );

export function trackSurveySaved(choice: PreferencesChoice, isQuiz: boolean) {
  const questions = ['general_diet', 'food_label'] as const;
  const ids = questions.flatMap((question) => choice[question]);
  AnalyticsService.track(PREFERENCES_EVENTS.DIETARY_PREFERENCES_SAVED, {
    location: locationOf(isQuiz),
    preferences_type: PREFERENCES_VALUES.DIETARY,
    preferences_category: questions.filter((question) => choice[question].length),
    current_value: ids,
    value_count: ids.length,
  });
}
