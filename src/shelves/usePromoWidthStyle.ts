import { useWindowDimensions } from 'react-native';

const NARROWEST = 300;
const WIDEST_PHONE = 425;

/** How wide the card of a promotion is. Of several, the next one looks in from the edge. */
export function usePromoWidthStyle({ isSmallPromo = false, isSinglePromo = false } = {}) {
  const { width } = useWindowDimensions();
  const share = isSinglePromo ? 0.9 : isSmallPromo ? 0.84 : 0.75;
  const widest = width <= WIDEST_PHONE ? WIDEST_PHONE : isSmallPromo ? 355 : 375;
  return { width: Math.min(Math.max(width * share, NARROWEST), widest) };
}
