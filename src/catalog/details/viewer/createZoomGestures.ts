import { Dimensions, type GestureResponderEvent, PanResponder } from 'react-native';
import { isZoomed, NO_ZOOM, panned, pinched, stepped, type Zoom } from './zoom';

const SLACK = 2;

/** Turns fingers, a mouse and steps into the zoom of one picture. */
export function createZoomGestures(show: (zoom: Zoom) => void) {
  let zoom = NO_ZOOM;
  let start = { zoom, fingers: 0, distance: 0, pageX: 0, pageY: 0 };

  function change(next: Zoom | undefined) {
    if (!next) return;
    zoom = next;
    show(next);
  }
  function begin(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    start = { zoom, fingers: fingersOf(event), distance: distanceOf(event), pageX, pageY };
  }
  function move(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    const window = Dimensions.get('window');
    // A finger more or less begins anew, else the picture would jump.
    if (fingersOf(event) !== start.fingers) begin(event);
    else if (start.fingers > 1)
      change(pinched(start.zoom, distanceOf(event) / start.distance, window));
    else change(panned(start.zoom, pageX - start.pageX, pageY - start.pageY, window));
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      begin(event);
      return false;
    },
    onStartShouldSetPanResponder: (event) => fingersOf(event) === 2,
    onMoveShouldSetPanResponder: (event, { dx, dy }) =>
      isZoomed(zoom) && (fingersOf(event) === 2 || Math.abs(dx) > SLACK || Math.abs(dy) > SLACK),
    onPanResponderGrant: move, // a busy device may tell of no other
    onPanResponderMove: move,
    onShouldBlockNativeResponder: () => false,
  });
  return {
    panHandlers,
    step: (factor: number) => change(stepped(zoom, factor, Dimensions.get('window'))),
    reset: () => change(NO_ZOOM),
  };
}

const fingersOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches.length;

function distanceOf({ nativeEvent }: GestureResponderEvent) {
  const [one, other] = nativeEvent.touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}
