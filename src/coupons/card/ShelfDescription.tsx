import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../components/text/Text';

interface ShelfDescriptionProps {
  children: string;
  lines: number;
  style: StyleProp<TextStyle>;
  /** The text does not fit its lines. */
  onCut: () => void;
}
/** A phone tells only of the lines that it draws: a last one with more letters than these counts as cut. */
const SHORT_LINE = 15;

export const ShelfDescription = ({ children, lines, style, onCut }: ShelfDescriptionProps) => (
  <Text
    numberOfLines={lines}
    style={style}
    onTextLayout={({ nativeEvent }) => {
      if ((nativeEvent.lines[lines - 1]?.text.length ?? 0) > SHORT_LINE) onCut();
    }}
  >
    {children}
  </Text>
);
