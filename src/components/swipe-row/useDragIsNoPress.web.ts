import { useEffect } from 'react';
import { DRAG_SLOP } from './DRAG_SLOP';
import type * as phone from './useDragIsNoPress';

/** A browser follows the drag of a mouse with a click on what it began on. */
export const useDragIsNoPress: typeof phone.useDragIsNoPress = (view) => {
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const early = { signal: listeners.signal, capture: true };
    let startX = 0;
    let hasDragged = false;
    const begin = ({ clientX }: PointerEvent) => {
      startX = clientX;
      hasDragged = false;
    };
    const move = ({ clientX, buttons }: PointerEvent) => {
      if (buttons && Math.abs(clientX - startX) > DRAG_SLOP) hasDragged = true;
    };
    const press = (event: MouseEvent) => {
      if (hasDragged && event.detail > 0) event.stopPropagation(); // a key's press has no detail
    };
    node.addEventListener('pointerdown', begin, early);
    node.addEventListener('pointermove', move, early);
    node.addEventListener('click', press, early);
    return () => listeners.abort();
  }, [view]);
};
