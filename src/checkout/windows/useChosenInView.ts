import { type RefObject, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ListHandle } from '../../components/lists/FlatList';
import { whileShown } from '../../components/screen/whileShown';
import { isMotionReduced } from '../../platform/isMotionReduced';
import type { TimeSlot } from '../TimeSlot';
import { ROW_HEIGHT } from './DeliveryWindowTimeSlot';

const ROW_WITH_LINE = ROW_HEIGHT + 1;
const ROOM_FOR_SWITCH = 80;
const ROOM_FOR_WARNING = 160;

/** Scrolls a day's list just far enough to show its chosen row (-1: none) with what stands below it. Spread the result on the list. */
export function useChosenInView(
  list: RefObject<ListHandle<TimeSlot> | null>,
  chosen: number,
  hasWarning: boolean,
) {
  const [height, setHeight] = useState(0);
  const scrolled = useRef(0);
  const isOpening = useRef(true);
  useEffect(() => {
    if (!height) return;
    const top = chosen * ROW_WITH_LINE;
    const below = ROOM_FOR_SWITCH + (hasWarning ? ROOM_FOR_WARNING : 0);
    const offset = Math.min(top, top + ROW_WITH_LINE + below - height);
    if (offset > scrolled.current)
      list.current?.scrollToOffset({ offset, animated: !isOpening.current && !isMotionReduced() });
    isOpening.current = false;
  }, [list, chosen, hasWarning, height]);
  return {
    onLayout: whileShown((layout) => setHeight(layout.height)),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrolled.current = nativeEvent.contentOffset.y;
    },
  };
}
