/** The place of the offer for holders of a card, in front of the small promotions. It draws nothing yet. */
export const VisaSmallPromoCard = () => null;
