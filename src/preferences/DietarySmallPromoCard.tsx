/** The place of the way to the dietary quiz, in front of the small promotions. It draws nothing yet. */
export const DietarySmallPromoCard = (_props: {
  index: number;
  onPress: (card: { index: number }) => void;
}) => null;
