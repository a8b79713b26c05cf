import { useRef } from 'react';
import { Text } from '../../components/text/Text';
import type * as phone from './ShelfDescription';

/** Letters reach a little beyond their line, also where none is missing. */
const OVERHANG = 4;

/** A browser tells of no lines, but of how much it hides. */
export const ShelfDescription: typeof phone.ShelfDescription = ({
  children,
  lines,
  style,
  onCut,
}) => {
  const text = useRef<HTMLElement>(null);
  const measure = async () => {
    await document.fonts.ready;
    const node = text.current;
    if (node && node.scrollHeight > node.clientHeight + OVERHANG) onCut();
  };
  return (
    <Text ref={text as never} numberOfLines={lines} style={style} onLayout={() => void measure()}>
      {children}
    </Text>
  );
};
