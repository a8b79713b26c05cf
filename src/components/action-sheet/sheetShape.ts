import { useWindowDimensions } from 'react-native';

/** No phone is wider, held sideways either: this is a browser's window that has grown since the start. */
const WIDEST_PHONE = 1000;

/** As wide as a phone; on a tablet a column in the middle. */
export function useSheetWidth() {
  const isColumn = useWindowDimensions().width > WIDEST_PHONE || isTablet;
  return { width: '100%', maxWidth: isColumn ? 532 : undefined, alignSelf: 'center' } as const;
}
export const ROUND_TOP = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };
