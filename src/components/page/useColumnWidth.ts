import { useWindowDimensions } from 'react-native';
import { WIDE_COLUMN } from './PageContext';

/** How wide the content of a wide page is: tiles are counted in it, not in the window. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, WIDE_COLUMN.maxWidth);
