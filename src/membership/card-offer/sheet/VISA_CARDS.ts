import { VISA_CARD_BENEFIT_TYPES } from '../../../config/constants';
import visaInfiniteBig from '../../../images/visaInfiniteBig.png';
import visaSignatureBig from '../../../images/visaSignatureBig.png';
import visaTraditionalBig from '../../../images/visaTraditionalBig.png';
import { TEXT } from '../../../text/TEXT';

const { INFINITE, SIGNATURE, TRADITIONAL } = VISA_CARD_BENEFIT_TYPES;

/** As the cards lie at first. Their descriptions and dots keep this order. */
export const VISA_CARDS = [
  { value: TRADITIONAL, img: visaTraditionalBig, description: TEXT.VISA_TRADITIONAL_DESCRIPTION },
  { value: INFINITE, img: visaInfiniteBig, description: TEXT.VISA_INFINITE_DESCRIPTION },
  { value: SIGNATURE, img: visaSignatureBig, description: TEXT.VISA_SIGNATURE_DESCRIPTION },
];
/** The position of the card in front, between the two others. */
export const FRONT = 1;
