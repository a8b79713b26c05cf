import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { DRAG_SLOP } from './DRAG_SLOP';
import type * as phone from './useDragInBrowser';

/** The time that a pointer's speed is taken from. */
const LAST_MS = 80;
const STILL = { x: 0, y: 0 };

export const useDragInBrowser: typeof phone.useDragInBrowser = (view) => {
  const speed = useSharedValue(STILL);
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const early = { signal: listeners.signal, capture: true };
    /** With what a busy browser tells of in one go: the library would know no speed then. */
    let path: PointerEvent[] = [];
    let travel = 0;
    const begin = (event: PointerEvent) => {
      path = [event];
      travel = 0;
      speed.set(STILL);
    };
    const move = (event: PointerEvent) => {
      if (path.length === 0) return;
      path.push(...(event.getCoalescedEvents?.() ?? []), event); // missing in older Safaris
      const { clientX, clientY } = path[0]!;
      travel = Math.max(travel, Math.hypot(event.clientX - clientX, event.clientY - clientY));
    };
    const end = ({ timeStamp, clientX, clientY }: PointerEvent) => {
      const from = path.find((event) => timeStamp - event.timeStamp <= LAST_MS);
      path = [];
      const seconds = from ? (timeStamp - from.timeStamp) / 1000 : 0;
      if (from && seconds)
        speed.set({ x: (clientX - from.clientX) / seconds, y: (clientY - from.clientY) / seconds });
    };
    // A browser follows the drag of a mouse with a click on what it began on.
    const press = (event: MouseEvent) => {
      if (event.detail === 0 || travel <= DRAG_SLOP) return; // a key's press has no detail
      event.stopPropagation();
      event.preventDefault();
    };
    node.addEventListener('pointerdown', begin, early);
    node.addEventListener('pointermove', move, early);
    node.addEventListener('pointerup', end, early);
    node.addEventListener('click', press, early);
    return () => listeners.abort();
  }, [view, speed]);
  return speed;
};
