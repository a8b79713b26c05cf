import { useWindowDimensions } from 'react-native';
import { WIDE_COLUMN } from './PageContext';

/** The page ends before the window does. What would reach from edge to edge is then a card in line with the titles. */
export const useIsInset = () => useWindowDimensions().width > WIDE_COLUMN.maxWidth;
