import { useState } from 'react';
import { FlatList, type FlatListProps } from './FlatList';
import { SidewaysFrame } from './sideways/SidewaysFrame';

/** In screens: one on either side of what shows. */
const WINDOW_FOR_KEYS = 3;

/** A horizontal list that a mouse can page through. `style` is that of the box around it. */
export function SidewaysList<Item>({ style, windowSize, ...props }: FlatListProps<Item>) {
  // The Tab key leaves a list whose next item is not drawn yet.
  const [isWalked, setIsWalked] = useState(false);
  return (
    <SidewaysFrame style={style} onKeyboardFocus={() => setIsWalked(true)}>
      <FlatList
        {...props}
        horizontal
        windowSize={isWalked && windowSize ? Math.max(windowSize, WINDOW_FOR_KEYS) : windowSize}
      />
    </SidewaysFrame>
  );
}
