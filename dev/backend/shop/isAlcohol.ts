import type { Product } from '../records/catalogue';

export const isAlcohol = ({ categories }: Product) =>
  categories.some(({ terms_required }) => terms_required);
