import { useState, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '../../config/constants';
import { useFullHeight } from '../layout/useFullHeight';
import { getFoot, onFoot } from './feet';

const GAP = 16;
const GAP_AT_TOP = 8;
export const LEAST_HEIGHT = 72;

/**
 * How far above the bottom a toast lies: above all that stands there. It may reach the page's header, whose buttons
 * lead away, only as an answer: that sends the customer back to the page, perhaps to what stands just below the header.
 */
export function useToastPlace(visible: boolean, { isBar = false, isAnswer = false }) {
  const { top, bottom } = useSafeAreaInsets();
  const highest = useFullHeight() - top - LEAST_HEIGHT - (isAnswer ? GAP_AT_TOP : HEADER_HEIGHT);
  const footNow = useSyncExternalStore(onFoot, getFoot);
  const [foot, setFoot] = useState(footNow);
  if (visible && foot !== footNow) setFoot(footNow); // while it fades out it stays where it was
  return isBar ? foot - 1 : Math.min(Math.max(foot, bottom) + GAP, highest);
}
