import type { CategoryRecord } from '../CategoryRecord';

/** A category with its place in the list. */
export interface CategoryEntry {
  category: CategoryRecord;
  index: number;
}

export const hasChildren = ({ children }: CategoryRecord) => !!children?.length;

/** In the server's order, `columns` in a row. Shelves are higher than links, so the two never share one. */
export function categoryRows(categories: CategoryRecord[], columns: number) {
  const rows: CategoryEntry[][] = [];
  categories.forEach((category, index) => {
    const row = rows.at(-1);
    if (row && row.length < columns && hasChildren(row[0]!.category) === hasChildren(category))
      row.push({ category, index });
    else rows.push([{ category, index }]);
  });
  return rows;
}
