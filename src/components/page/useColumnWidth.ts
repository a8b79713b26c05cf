import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WIDE_COLUMN } from './PageContext';

/**
 * How wide the content of a wide page is: tiles are counted in it, not in the window. Held sideways, a phone has its
 * notch beside it.
 */
export function useColumnWidth(maxWidth: number = WIDE_COLUMN.maxWidth) {
  const { left, right } = useSafeAreaInsets();
  return Math.min(useWindowDimensions().width - 2 * Math.max(left, right), maxWidth);
}

/** The style of that column. */
export const useWideColumn = () => ({ ...WIDE_COLUMN, maxWidth: useColumnWidth() });
