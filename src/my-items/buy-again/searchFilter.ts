import type { ProductRecord } from '../../products/ProductRecord';

/** Passes the products that have the text in their name, a category or their brand, in any case. */
export function searchFilter(text: string) {
  const wanted = text.trim().toLowerCase();
  return ({ name, categories, brandName }: ProductRecord) =>
    [name, brandName, ...categories.map((category) => category.name)].some((words) =>
      words.toLowerCase().includes(wanted),
    );
}
