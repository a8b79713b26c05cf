import { memo, type ReactNode, useState } from 'react';
import type { ListRenderItem, ListRenderItemInfo } from 'react-native';
import { FlatList, type FlatListProps } from './FlatList';
import { SidewaysFrame } from './sideways/SidewaysFrame';

/** In screens: one on either side of what shows. */
const WINDOW_FOR_KEYS = 3;

/** A horizontal list that a mouse can page through. `style` is that of the box around it. */
export function SidewaysList<Item>({
  style,
  windowSize,
  renderItem,
  ...props
}: FlatListProps<Item>) {
  // The Tab key leaves a list whose next item is not drawn yet.
  const [isWalked, setIsWalked] = useState(false);
  return (
    <SidewaysFrame style={style} onKeyboardFocus={() => setIsWalked(true)}>
      <FlatList<Item>
        {...props}
        horizontal
        renderItem={
          renderItem && ((info) => <Cell {...info} draw={renderItem} extraData={props.extraData} />)
        }
        windowSize={isWalked && windowSize ? Math.max(windowSize, WINDOW_FOR_KEYS) : windowSize}
      />
    </SidewaysFrame>
  );
}

type CellProps<Item> = ListRenderItemInfo<Item> & {
  draw: ListRenderItem<Item>;
  extraData: unknown;
};

/** A list asks for all its items again whenever its window moves. Those that are there stay as they are. */
const Cell = memo(({ draw, item, index, separators }: CellProps<unknown>) => {
  'use no memo'; // other `extraData` must draw it again
  return draw({ item, index, separators });
}) as <Item>(props: CellProps<Item>) => ReactNode;
