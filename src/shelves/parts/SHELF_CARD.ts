import { TILE } from '../../catalog/TILE';
import { WINDOW } from '../../config/WINDOW';

/** The style of a tile on a shelf. One width for good, so that lists place their tiles without measuring them. */
export const SHELF_CARD = {
  width: Math.max(TILE.MIN_WIDTH, Math.min(0.4 * WINDOW.WIDTH, 176)),
  marginTop: 8,
  paddingTop: 8,
  paddingHorizontal: 8,
};
/** With the tile's own padding, the first picture begins under the title. */
export const SHELF_ROW = { paddingHorizontal: 8 };
