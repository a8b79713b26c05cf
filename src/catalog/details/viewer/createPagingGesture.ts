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
  let start = { pageX: 0, pageY: 0, timestamp: 0 };
  let hasPaged = false;
  let isDragging = false;
  function page(gesture: Movement) {
    if (hasPaged || !isPaging(gesture)) return;
    hasPaged = true;
    handleSwipe(gesture.dx < 0 ? 1 : -1);
  }
  // A browser follows the end of a drag with a click, at once.
  const end = () => setTimeout(() => (isDragging = false));
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture({ nativeEvent }) {
      start = nativeEvent;
      return false;
    },
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.max(Math.abs(dx), Math.abs(dy)) >= TAP_SLACK,
    // A busy device may tell of a whole flick in this one move, for which the library has no speed.
    onPanResponderGrant({ nativeEvent: { pageX, pageY, timestamp } }) {
      hasPaged = false;
      isDragging = true;
      const dx = pageX - start.pageX;
      page({ dx, dy: pageY - start.pageY, vx: dx / (timestamp - start.timestamp) });
    },
    onPanResponderMove: (_, gesture) => page(gesture),
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
    onShouldBlockNativeResponder: () => false,
  });
  return { panHandlers, isDragging: () => isDragging };
}

type Movement = Pick<PanResponderGestureState, 'dx' | 'dy' | 'vx'>;
const isPaging = ({ dx, dy, vx }: Movement) =>
  Math.abs(dx) > Math.abs(dy) &&
  (Math.abs(vx) > FLICK_SPEED || (hasMouse() && Math.abs(dx) > DRAG_DISTANCE));
