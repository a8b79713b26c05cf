import { useState, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '../../config/constants';
import { useFullHeight } from '../layout/useFullHeight';
import { getFoot, onFoot } from './feet';

const GAP = 16;
export const LEAST_HEIGHT = 72;

/** How far above the bottom a toast lies: above all that stands there, and never on a page's header. */
export function useToastPlace(visible: boolean, isBar = false) {
  const { top, bottom } = useSafeAreaInsets();
  const highest = useFullHeight() - top - HEADER_HEIGHT - LEAST_HEIGHT;
  const footNow = useSyncExternalStore(onFoot, getFoot);
  const [foot, setFoot] = useState(footNow);
  if (visible && foot !== footNow) setFoot(footNow); // while it fades out it stays where it was
  return isBar ? foot - 1 : Math.min(Math.max(foot, bottom) + GAP, highest);
}
