import { useIsFocused } from '@react-navigation/native';
import { type KeyboardEvent as ViewKeyEvent, useEffect } from 'react';
import type * as phone from './browserControls';

const PAGES_OF_KEY: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };
const ZOOM_OF_KEY: Partial<Record<string, number>> = { '+': 1.5, '=': 1.5, '-': 1 / 1.5 };
/** How far the wheel turns for twice the size. */
const WHEEL_TO_DOUBLE = 300;

/** With one of these held, the keys are the browser's: its own zoom, its way back. */
const isShortcut = (event: KeyboardEvent | ViewKeyEvent) =>
  event.ctrlKey || event.metaKey || event.altKey;

export const pagingKeys = (handleSwipe: (delta: number) => void): object => ({
  onKeyDown(event: ViewKeyEvent) {
    const delta = PAGES_OF_KEY[event.key];
    if (!delta || isShortcut(event)) return;
    event.preventDefault();
    handleSwipe(delta);
  },
});

export const useZoomControls: typeof phone.useZoomControls = (view, isOn, step) => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isOn || !isFocused) return;
    const node = view.current as unknown as HTMLElement;
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      step(2 ** (-event.deltaY / WHEEL_TO_DOUBLE));
    };
    const onKey = (event: KeyboardEvent) => {
      const factor = ZOOM_OF_KEY[event.key];
      if (factor && !isShortcut(event)) step(factor);
    };
    node.addEventListener('wheel', onWheel, { passive: false });
    addEventListener('keydown', onKey);
    return () => {
      node.removeEventListener('wheel', onWheel);
      removeEventListener('keydown', onKey);
    };
  }, [view, isOn, isFocused, step]);
};

export const SURFACES = {
  paging: { touchAction: 'pan-y pinch-zoom', userSelect: 'none', cursor: 'zoom-in' },
  zooming: { touchAction: 'none', userSelect: 'none' },
  panning: { touchAction: 'none', userSelect: 'none', cursor: 'grab' },
} satisfies Record<keyof typeof phone.SURFACES, object>;
