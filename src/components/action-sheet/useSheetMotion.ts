import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DRAG_SLOP } from '../dragging/DRAG_SLOP';
import type { Speed } from '../dragging/useDragInBrowser';
import { useClose } from '../overlays/useClose';
import { MOVE_MS, releaseTarget } from './sheetMotion';

const EASING = Easing.inOut(Easing.ease);

interface SheetMotion {
  /** Where the sheet opens, and follows its content to. */
  open: number;
  /** Below the screen. */
  closed: number;
  preventFull: boolean;
  /** Does not stay where a finger left it. */
  returnsToOpen: boolean;
  canDrag: boolean;
  minDistance: number;
  /** Of the finger that lets go, where the gesture's own figure is no good. */
  speed: Speed | undefined;
}

/** Moves a sheet. While it moves or follows a finger nothing runs on the script's thread, which only hears where it has come to rest. */
export function useSheetMotion(motion: SheetMotion) {
  const { open, closed, preventFull, returnsToOpen, canDrag, minDistance, speed } = motion;
  const [rest, setRest] = useState<{ at: number; isGone: boolean }>();
  const position = useSharedValue(closed);
  /** Where it rests or is on its way to. */
  const settled = useSharedValue(closed);
  const phase = useSharedValue<'opening' | 'open' | 'held' | 'closing'>('opening');
  const grip = useSharedValue({ touchedAt: 0, slop: 0, position: 0 });
  const followed = useRef(open);

  const move = (to: number, duration = MOVE_MS) => {
    'worklet';
    settled.set(to);
    position.set(
      withTiming(to, { duration, easing: EASING }, (isDone) => {
        'worklet';
        if (!isDone) return;
        if (phase.get() !== 'closing') phase.set('open');
        scheduleOnRN(setRest, { at: to, isGone: to === closed });
      }),
    );
  };
  const { close, finish, isClosing } = useClose(() => {
    phase.set('closing');
    move(closed);
  });

  const follow = useEffectEvent(() => {
    const isAway = settled.get() !== open;
    switch (phase.get()) {
      case 'closing':
        if (settled.get() !== closed) move(closed);
        return;
      case 'opening':
        if (open === closed) position.set(closed);
        else if (isAway) move(open);
        break;
      case 'open':
        if (isAway && (returnsToOpen || open !== followed.current)) move(open);
        break;
      case 'held':
        return; // asked again when it has come to rest
    }
    followed.current = open;
  });
  const leave = useEffectEvent(finish);
  useEffect(() => {
    if (rest?.isGone) leave();
    else follow();
  }, [open, closed, rest]);

  const drag = () =>
    Gesture.Pan()
      .activeOffsetY([-DRAG_SLOP - minDistance, DRAG_SLOP + minDistance])
      .failOffsetX([-8 - minDistance, 8 + minDistance])
      .onBegin(({ absoluteY }) => {
        grip.set({ ...grip.get(), touchedAt: absoluteY });
      })
      .onStart(({ absoluteY }) => {
        if (!canDrag || phase.get() === 'opening' || phase.get() === 'closing') return;
        cancelAnimation(position);
        phase.set('held');
        const { touchedAt } = grip.get();
        grip.set({ touchedAt, slop: absoluteY - touchedAt, position: position.get() });
      })
      .onUpdate(({ translationY }) => {
        if (phase.get() !== 'held') return;
        position.set(Math.min(closed, Math.max(0, grip.get().position + translationY)));
      })
      .onEnd(({ velocityY, translationY }, isReleased) => {
        if (phase.get() !== 'held') return;
        const { to, duration } = releaseTarget({
          velocity: isReleased ? (speed?.get().y ?? velocityY) : 0,
          drag: isReleased ? translationY + grip.get().slop : 0,
          settled: settled.get(),
          position: position.get(),
          open,
          closed,
          preventFull,
        });
        move(to, duration);
      });

  return {
    position,
    /** Nothing before it has opened. */
    restsAt: rest?.at,
    close,
    isClosing,
    drag,
    goFull: () => {
      if (!preventFull && phase.get() === 'open') move(0);
    },
  };
}
