import type { NewAddress } from './CustomerAddress';

/** The zip code tells the state. */
const LINES = ['street1', 'street2', 'city', 'zip_code'] as const;
/** Servers cut off blanks, and some give a zip code as a number. */
export const lineOf = (text: string | number | undefined) => String(text ?? '').trim();

export const hasSameLines = (one: NewAddress, other: NewAddress) =>
  LINES.every((line) => lineOf(one[line]) === lineOf(other[line]));
