import { TILE } from '../../catalog/TILE';
import { WINDOW } from '../../config/WINDOW';

/** Price, two lines of deal, two of name and size. */
const TEXT_HEIGHT = 132;

/** The style of a tile on a shelf. One height for all: else the page below would jump whenever a longer name is scrolled in. */
export function shelfCardIn(windowWidth: number) {
  const width = Math.max(TILE.MIN_WIDTH, Math.min(0.4 * windowWidth, 176));
  return {
    width,
    minHeight: width + TEXT_HEIGHT,
    marginTop: 8,
    marginBottom: 0,
    paddingHorizontal: 8,
    paddingVertical: 8,
  };
}
/** One width for good, however the window turns. */
export const SHELF_CARD = shelfCardIn(WINDOW.WIDTH);
/** With the tile's own padding, the first picture begins under the title. */
export const SHELF_ROW = { paddingHorizontal: 8 };
