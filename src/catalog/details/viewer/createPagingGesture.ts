import { PanResponder, type PanResponderGestureState } from 'react-native';
import { hasMouse } from '../../../platform/hasMouse';

/** What moves less in both directions is a tap. */
const TAP_SLACK = 2;
/** Points a millisecond. */
const FLICK_SPEED = 0.7;
/** A mouse is not flicked: it pages by the way it has come. */
const DRAG_DISTANCE = 40;

/** Takes every touch that moves from the button below it, and pages once for a flick. Scrolling stays the list's. */
export function createPagingGesture(handleSwipe: (delta: number) => void) {
  let hasPaged = false;
  let isDragging = false;
  // A browser follows the end of a drag with a click, at once.
  const end = () => setTimeout(() => (isDragging = false));
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.max(Math.abs(dx), Math.abs(dy)) >= TAP_SLACK,
    onPanResponderGrant() {
      hasPaged = false;
      isDragging = true;
    },
    onPanResponderMove(_, gesture) {
      if (hasPaged || !isPaging(gesture)) return;
      hasPaged = true;
      handleSwipe(gesture.dx < 0 ? 1 : -1);
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
    onShouldBlockNativeResponder: () => false,
  });
  return { panHandlers, isDragging: () => isDragging };
}

const isPaging = ({ dx, dy, vx }: PanResponderGestureState) =>
  Math.abs(dx) > Math.abs(dy) &&
  (Math.abs(vx) > FLICK_SPEED || (hasMouse() && Math.abs(dx) > DRAG_DISTANCE));
