import type { NewAddress } from '../CustomerAddress';

/** What the place service says of a place, as far as we read it. */
export interface Place {
  address_components?: { long_name: string; short_name: string; types: string[] }[];
}

// Some towns are listed by another name than the usual: boroughs, townships, villages.
const CITY = [
  'locality',
  'postal_town',
  'sublocality_level_1',
  'sublocality',
  'administrative_area_level_3',
  'neighborhood',
];

/** The address of a place; nothing for a place that no street leads to. */
export function parseAddress(place: Place | undefined): NewAddress | undefined {
  const find = (...types: string[]) => {
    for (const type of types) {
      const part = place?.address_components?.find((one) => one.types.includes(type));
      if (part) return part;
    }
    return undefined;
  };
  const street = find('route')?.long_name;
  if (!street) return undefined;
  const number = find('street_number')?.long_name;
  return {
    street1: number ? `${number} ${street}` : street,
    street2: find('subpremise')?.long_name ?? '',
    city: find(...CITY)?.long_name ?? '',
    state: find('administrative_area_level_1')?.short_name ?? '',
    zip_code: find('postal_code')?.long_name ?? '',
  };
}
