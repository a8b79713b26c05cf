import type { NewAddress } from './CustomerAddress';

/** The zip code tells the state. */
const LINES = ['street1', 'street2', 'city', 'zip_code'] as const;
const lineOf = (text: string | undefined) => (text ?? '').trim(); // servers cut off blanks

export const hasSameLines = (one: NewAddress, other: NewAddress) =>
  LINES.every((line) => lineOf(one[line]) === lineOf(other[line]));
