import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type * as phone from './ShiftingCell';

/**
 * A browser reports a new size of a row, never a new place. The list would count shifted rows as seen too early,
 * and jump when it replaces them by a gap. So a row looks at its place whenever the whole content changes its size.
 */
export const ShiftingCell: typeof phone.ShiftingCell = ({
  children,
  style,
  onLayout,
  onFocusCapture,
}) => {
  const cell = useRef<View>(null);
  const report = useEffectEvent((node: HTMLElement) => {
    const { offsetTop: y, offsetWidth: width, offsetHeight: height, offsetParent } = node;
    if (!offsetParent) return; // covered
    onLayout?.({ nativeEvent: { layout: { x: 0, y, width, height } } } as LayoutChangeEvent);
  });
  // The list keeps the row that has the focus, however far it is scrolled. A `View` has no such event here.
  const tellFocus = useEffectEvent((event: FocusEvent) => onFocusCapture?.(event as never));
  useEffect(() => {
    const node = cell.current as unknown as HTMLElement;
    const sizes = new ResizeObserver(() => report(node));
    sizes.observe(node.parentElement!);
    node.addEventListener('focusin', tellFocus);
    return () => sizes.disconnect();
  }, []);
  return (
    <View ref={cell} style={style}>
      {children}
    </View>
  );
};
