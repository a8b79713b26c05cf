import { deviceStorage } from '../../platform/deviceStorage';

const SEARCH_BAR_COUNT = 'searchBarCount';
const HIGHEST = 4;

/** 1 at first, and one more for each search from the search bar, up to 4. */
export async function getSearchBarCount(): Promise<number> {
  const stored = await deviceStorage.getItem(SEARCH_BAR_COUNT);
  return stored ? JSON.parse(stored) : 1;
}

export async function setSearchBarCount() {
  const count = await getSearchBarCount();
  if (count < HIGHEST) await deviceStorage.setItem(SEARCH_BAR_COUNT, JSON.stringify(count + 1));
}
