import { useWindowDimensions } from 'react-native';
import { WIDE_COLUMN } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';

/** For what reaches from edge to edge. Where the page ends before the window does, it is a card in line with the titles. */
export const useBandStyle = () =>
  useWindowDimensions().width > WIDE_COLUMN.maxWidth ? cls('mh3 br3 ovh') : undefined;
