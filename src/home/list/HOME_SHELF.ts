import { TILE } from '../../catalog/TILE';
import { WINDOW } from '../../config/WINDOW';

/** The gap below a shelf, and below its skeleton. */
export const HOME_SHELF = { marginBottom: 24 };

/** About what header, search bar, window line, quick links and tab bar take of the window. */
const TAKEN = 330;

/** As many shelves as fill the first screen. */
export const countFirstShelves = () =>
  Math.max(2, Math.ceil((WINDOW.HEIGHT - TAKEN) / TILE.USUAL_HEIGHT));
