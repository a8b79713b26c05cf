import { TILE } from '../../catalog/TILE';
import { WINDOW } from '../../config/WINDOW';

const WIDTH = Math.max(TILE.MIN_WIDTH, Math.min(0.4 * WINDOW.WIDTH, 176));
/** Price, deal, two lines of name and size. */
const TEXT_HEIGHT = 116;

/**
 * The style of a tile on a shelf. One width for good, so that lists place their tiles without measuring them.
 * One height too: else the page below would jump whenever a longer name is scrolled in.
 */
export const SHELF_CARD = {
  width: WIDTH,
  minHeight: WIDTH + TEXT_HEIGHT,
  marginTop: 8,
  marginBottom: 0,
  paddingHorizontal: 8,
  paddingVertical: 8,
};
/** With the tile's own padding, the first picture begins under the title. */
export const SHELF_ROW = { paddingHorizontal: 8 };
