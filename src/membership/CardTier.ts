import type { VISA_CARD_BENEFIT_TYPES, VISA_CONTENT_VIEWS } from '../config/constants';

/** The kind of card that decides what the card network's offer gives. */
export type CardTier = (typeof VISA_CARD_BENEFIT_TYPES)[keyof typeof VISA_CARD_BENEFIT_TYPES];
/** What the sheet of that offer shows. */
export type VisaContentView = (typeof VISA_CONTENT_VIEWS)[keyof typeof VISA_CONTENT_VIEWS];
