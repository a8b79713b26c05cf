export interface CategoryRecord {
  id: number;
  /** In queries and analytics. */
  name: string;
  /** Shown in place of the name. */
  alias?: string;
  image_url?: string;
  /** 1 is a top category. */
  level: number;
  children?: CategoryRecord[];
  is_sale_category: boolean;
}

export const shownNameOf = ({ alias, name }: CategoryRecord) => alias || name;
