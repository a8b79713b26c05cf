import { useWindowDimensions } from 'react-native';
import { useIsWide } from '../../components/layout/useIsWide';
import { SHARE_OF_WINDOW } from '../../components/overlays/Modal';
import { FONTS } from '../../components/theme/typography';

/** Each of the two parts fills the screen, or on a tablet the card. */
export const usePartHeight = () =>
  Math.floor(useWindowDimensions().height * (isTablet ? SHARE_OF_WINDOW : 1));

export const useSides = () => ({ paddingHorizontal: useIsWide() ? 72 : 24 });
/** Of the two totals. */
export const FIGURE = { ...FONTS.vozazSemibold, fontSize: 48, lineHeight: 56, letterSpacing: 0.2 };
