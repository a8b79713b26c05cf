/** A zip code of five digits: one that came as a number has lost its leading zeros. */
export const padZip = (zip: string | number | null | undefined) =>
  zip ? String(zip).padStart(5, '0') : undefined;
