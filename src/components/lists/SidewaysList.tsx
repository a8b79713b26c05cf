import { FlatList, type FlatListProps } from './FlatList';
import { SidewaysFrame } from './sideways/SidewaysFrame';

/** A horizontal list that a mouse can page through. `style` is that of the box around it. */
export const SidewaysList = <Item,>({ style, ...props }: FlatListProps<Item>) => (
  <SidewaysFrame style={style}>
    <FlatList {...props} horizontal />
  </SidewaysFrame>
);
