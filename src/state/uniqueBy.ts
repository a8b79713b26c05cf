/** Of the items with one key the first stays, in its place. */
export function uniqueBy<Item>(items: Item[], keyOf: (item: Item) => unknown) {
  const keys = items.map(keyOf);
  return items.filter((_, index) => keys.indexOf(keys[index]) === index);
}
