import { useSelector } from 'react-redux';
import { TEXT } from '../../text/TEXT';
import { getUseNewDietaryPreferencesBanner } from '../../user/featureTogglesSelectors';

const WITH_SHOPPER = {
  question: TEXT.PREFERENCES_CARD_TITLE,
  description: TEXT.PREFERENCES_DESCRIPTION,
  loading: TEXT.PREFERENCES_LOADING,
  confirmationEnd: TEXT.PREFERENCES_CONFIRM_DESCRIPTION_END,
};
const WITHOUT_SHOPPER = {
  question: TEXT.PREFERENCES_CARD_TITLE_TEMP,
  description: TEXT.PREFERENCES_DESCRIPTION_TEMP,
  loading: TEXT.PREFERENCES_LOADING_TEMP,
  confirmationEnd: TEXT.PREFERENCES_CONFIRM_DESCRIPTION_END_TEMP,
};

/** A toggle takes back the promise that the shopper gets to see the preferences. */
export const useDietaryTexts = () =>
  useSelector(getUseNewDietaryPreferencesBanner) ? WITHOUT_SHOPPER : WITH_SHOPPER;
