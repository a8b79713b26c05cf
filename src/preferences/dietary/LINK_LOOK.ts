import { cls } from '../../components/theme/classes';
import { FONTS } from '../../components/theme/typography';

/** Of the links inside the survey's paragraphs. */
export const LINK_LOOK = [cls('underline'), FONTS.vozazSemibold];
