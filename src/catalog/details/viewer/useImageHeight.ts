import { useWindowDimensions } from 'react-native';

const IMAGE_SPECIFICATIONS = { PHONE_HEIGHT: 250, TABLET_HEIGHT: 450 };
const LEAST_HEIGHT = 150;

/** How high the area of the pictures is: less in a low window, where name, price and button must stay in view. */
export function useImageHeight() {
  const { height } = useWindowDimensions();
  const [usual, forTheRest] = isTablet
    ? [IMAGE_SPECIFICATIONS.TABLET_HEIGHT, 450]
    : [IMAGE_SPECIFICATIONS.PHONE_HEIGHT, 300];
  return Math.max(LEAST_HEIGHT, Math.min(usual, height - forTheRest));
}
