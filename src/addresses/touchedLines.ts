import type { NewAddress } from './CustomerAddress';
import { hasSameLines } from './hasSameLines';

/** Street, town, state and zip code belong together, the apartment is a thing of its own. */
export function touchedLines(
  { street1, street2, city, state, zip_code }: NewAddress,
  known: NewAddress,
): Partial<NewAddress> {
  const place = { street1, city, state, zip_code };
  const hasMoved = state !== known.state || !hasSameLines({ ...known, ...place }, known);
  const hasOtherDoor = !hasSameLines({ ...known, street2 }, known);
  return { ...(hasMoved && place), ...(hasOtherDoor && { street2 }) };
}
