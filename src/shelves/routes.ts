/*
 * Maps a screen name to a function that hands over its component.
 */
import { SeasonalLandingPage } from './landing/SeasonalLandingPage';

export const shelvesScreens = {
  SeasonalLandingPage: () => SeasonalLandingPage,
};
