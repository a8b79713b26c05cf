import { tell } from '../platform/told';

let isInitialized = false;

/** Stands in for the feedback survey: it starts once, under the maker's own brand, and never fails. */
export async function initializeMedallia() {
  if (!isLarkoApp || isInitialized) return;
  isInitialized = true;
  tell('medallia', 'initialize');
}
