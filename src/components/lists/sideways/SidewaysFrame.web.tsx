import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { hasMouse } from '../../../platform/hasMouse';
import { isMotionReduced } from '../../../platform/isMotionReduced';
import { PAGING_BUTTON_ROOM, PagingButton } from './PagingButton';
import type { SidewaysFrameProps } from './SidewaysFrame';

/** The box around a sideways row. A wheel scrolls the page, so a mouse gets a button at each side that has more. */
export function SidewaysFrame({ children, style, onKeyboardFocus }: SidewaysFrameProps) {
  const frame = useRef<View>(null);
  const [hasPrevious, setHasPrevious] = useState(false);
  const [hasNext, setHasNext] = useState(false);

  const followFocus = useEffectEvent((row: Element, item: Element) => {
    if (item === row || !item.matches(':focus-visible')) return; // what a pointer presses must stay under it
    reveal(row, item);
    onKeyboardFocus?.();
  });
  useEffect(() => {
    const row = rowIn(frame.current);
    row.tabIndex = -1; // in Firefox the Tab key would stop at the row itself, too
    const follow = ({ target }: Event) => followFocus(row, target as Element);
    row.addEventListener('focusin', follow);
    return () => row.removeEventListener('focusin', follow);
  }, []);

  useEffect(() => {
    if (!hasMouse()) return;
    const row = rowIn(frame.current);
    const look = () => {
      setHasPrevious(row.scrollLeft > 1);
      setHasNext(row.scrollWidth - row.clientWidth - row.scrollLeft > 1);
    };
    const sizes = new ResizeObserver(look);
    for (const box of [row, ...row.children]) sizes.observe(box);
    row.addEventListener('scroll', look, { passive: true });
    return () => {
      sizes.disconnect();
      row.removeEventListener('scroll', look);
    };
  }, []);

  return (
    <View ref={frame} style={style}>
      {children}
      <PagingButton
        side="left"
        hasMore={hasPrevious}
        onPress={() => turn(rowIn(frame.current), -1)}
      />
      <PagingButton side="right" hasMore={hasNext} onPress={() => turn(rowIn(frame.current), 1)} />
    </View>
  );
}

const rowIn = (frame: View | null) =>
  (frame as unknown as Element).firstElementChild as HTMLElement;

/** By a little less than the row shows: what lay under a button is seen before or after. */
function turn(row: Element, direction: 1 | -1) {
  const page = Math.max(row.clientWidth - 2 * PAGING_BUTTON_ROOM, row.clientWidth / 2);
  row.scrollBy({ left: direction * page, behavior: isMotionReduced() ? 'instant' : 'smooth' });
}

/** Browsers leave an item where it is while a sliver of it shows. */
function reveal(row: Element, item: Element) {
  const box = row.getBoundingClientRect();
  const { left, right } = item.getBoundingClientRect();
  const hiddenLeft = box.left + PAGING_BUTTON_ROOM - left;
  const hiddenRight = right - (box.right - PAGING_BUTTON_ROOM);
  if (hiddenLeft > 0) row.scrollBy({ left: -hiddenLeft });
  else if (hiddenRight > 0) row.scrollBy({ left: Math.min(hiddenRight, -hiddenLeft) });
}
