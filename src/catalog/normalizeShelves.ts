import { KNOWN_SHELF_TYPES, PRODUCT_SHELF_TYPES } from '../config/constants';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { normalizeProduct, normalizeRecommendedProduct } from '../products/normalizeProduct';
import { isProductShelf, type ShelfRecord } from './ShelfRecord';

const KNOWN_KINDS: string[] = Object.values(KNOWN_SHELF_TYPES);

/** Makes records of the server's products, and leaves out what is empty. */
function normalizeShelf(given: ShelfRecord): ShelfRecord {
  const shelf = { ...given, items: (given.items ?? []).filter(Boolean) };
  if (!isProductShelf(shelf)) return shelf;
  const items = shelf.items.map((product) =>
    shelf.type === PRODUCT_SHELF_TYPES.RECOMMENDATIONS
      ? normalizeRecommendedProduct(product, shelf.metadata?.recommender_type)
      : normalizeProduct(product),
  );
  return { ...shelf, items };
}

/** The shelves of an answer. One that cannot be read is reported and left out, and costs the page nothing else. */
export const readShelves = (shelves?: ShelfRecord[] | null) =>
  (shelves ?? []).flatMap((shelf) => {
    try {
      return normalizeShelf(shelf);
    } catch (error) {
      crashReporter.notify(error);
      return [];
    }
  });

/** Leaves out the shelves that are empty, or of a kind that the app does not know. */
export const normalizeShelves = (shelves?: ShelfRecord[] | null) =>
  readShelves(shelves).filter(({ type, items }) => KNOWN_KINDS.includes(type) && items.length);
