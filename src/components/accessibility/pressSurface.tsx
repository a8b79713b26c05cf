import { type ReactNode, type RefObject, useState } from 'react';
import type { Insets, LayoutChangeEvent, PressableProps, Role, View } from 'react-native';

export interface PressSurface {
  ref: RefObject<View | null>;
  role: Role | 'adjustable';
  selected: boolean | undefined;
  disabled: boolean;
  hitSlop: Insets | undefined;
  onLayout: ((event: LayoutChangeEvent) => void) | undefined;
}
const LEAST_SIZE = 44;
const missing = (size: number) => Math.max(0, (LEAST_SIZE - size) / 2);

/** The state of a pressable as phones want it told, and a touch area of at least 44 by 44 points. */
export function usePressSurface(surface: PressSurface): PressableProps {
  const { role, selected = false, disabled, hitSlop, onLayout } = surface;
  const [sides, setSides] = useState(0);
  const [ends, setEnds] = useState(0);
  return {
    ...(role === 'adjustable' ? { accessibilityRole: role } : { role }),
    disabled,
    accessibilityState: { selected, disabled },
    hitSlop: hitSlop ?? { left: sides, right: sides, top: ends, bottom: ends },
    onLayout: (event) => {
      onLayout?.(event);
      setSides(missing(event.nativeEvent.layout.width));
      setEnds(missing(event.nativeEvent.layout.height));
    },
  };
}
/** In a browser, an element that catches what falls beside a small pressable. */
export const HitArea = (_props: { hitSlop: Insets | undefined }): ReactNode => null;
