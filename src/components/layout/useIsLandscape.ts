import { useWindowDimensions } from 'react-native';

/** Whether there is more room across than down. */
export function useIsLandscape() {
  const { width, height } = useWindowDimensions();
  return width > height;
}
