import type {
  VariationDimension,
  VariationParent,
  VariationProduct,
} from '../../products/ProductRecord';

export type DimensionKey = VariationDimension['key'];
/** The name of the chosen option, for each dimension that has one. */
type Selection = Partial<Record<DimensionKey, string>>;
export type Range = Pick<VariationParent, 'variationDimensions' | 'variationProducts'>;

const keysOf = (range: Range) => range.variationDimensions.map(({ key }) => key);

const agrees = (entry: VariationProduct, selection: Selection, keys: DimensionKey[]) =>
  keys.every((key) => !selection[key] || entry[key] === selection[key]);

/** A variation opens with its own colour and size, their parent with nothing. */
export function initialSelection(range: Range, productId: number | undefined): Selection {
  const own = range.variationProducts.find(
    ({ product_id }) => String(product_id) === String(productId),
  );
  return Object.fromEntries(keysOf(range).map((key) => [key, own?.[key]]));
}

/** What is still to be chosen. A colour that comes in no sizes asks for none. */
export const missingKeys = (range: Range, selection: Selection) =>
  keysOf(range).filter(
    (key) => !selection[key] && candidates(range, selection, key).some((entry) => entry[key]),
  );

/** The first variation that agrees with what has been chosen so far. */
export const firstMatch = (range: Range, selection: Selection) =>
  range.variationProducts.find((entry) => agrees(entry, selection, keysOf(range)));

/** Only the earlier dimensions count: a colour narrows the sizes, a size never the colours. */
function candidates(range: Range, selection: Selection, key: DimensionKey) {
  const keys = keysOf(range);
  const earlier = keys.slice(0, keys.indexOf(key));
  return range.variationProducts.filter((entry) => agrees(entry, selection, earlier));
}

export const isAvailable = (range: Range, selection: Selection, key: DimensionKey, value: string) =>
  candidates(range, selection, key).some((entry) => entry[key] === value);

/** Sets or empties one dimension. A size that the new colour does not come in is emptied. */
export const choose = (range: Range, selection: Selection, key: DimensionKey, value?: string) =>
  withoutMissing(range, { ...selection, [key]: value });

/** Without what there is not, as at another store. */
export function withoutMissing(range: Range, selection: Selection) {
  const next = { ...selection };
  for (const other of keysOf(range)) {
    const chosen = next[other];
    if (chosen && !isAvailable(range, next, other, chosen)) next[other] = undefined;
  }
  return next;
}
