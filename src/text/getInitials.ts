import { TEXT } from './TEXT';

/** At most two letters: of the first name and the last. A shopper whose name is not known has none. */
export function getInitials(name?: string | null) {
  if (!name || name === TEXT.YOUR_SHOPPER) return '';
  const letters = name.split(' ').map(([letter = '']) => letter.toUpperCase());
  return letters.length === 1 ? letters[0]! : letters[0]! + letters.at(-1)!;
}
