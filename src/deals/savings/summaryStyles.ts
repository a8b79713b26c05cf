import { FONTS } from '../../components/theme/typography';

export const SIDES = { paddingHorizontal: isTablet ? 72 : 24 };
/** Of the two totals. */
export const FIGURE = { ...FONTS.vozazSemibold, fontSize: 48, lineHeight: 56, letterSpacing: 0.2 };
