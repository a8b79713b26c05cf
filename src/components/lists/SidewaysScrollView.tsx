import { ScrollView, type ScrollViewProps } from './ScrollView';
import { SidewaysFrame } from './sideways/SidewaysFrame';

/** A horizontal scroll view that a mouse can page through. `style` is that of the box around it. */
export const SidewaysScrollView = ({ style, ...props }: ScrollViewProps) => (
  <SidewaysFrame style={style}>
    <ScrollView {...props} horizontal />
  </SidewaysFrame>
);
