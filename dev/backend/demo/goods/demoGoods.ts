import type { Goods } from '../../shop/goods';
import { demoCategories } from './categories';
import { demoCollections } from './collections';
import { demoCoupons } from './coupons';
import { demoProducts } from './products';
import { demoSearchTerms } from './searchTerms';

/** What every world has on its shelves. */
export function demoGoods(): Omit<Goods, 'promotions'> {
  const products = demoProducts();
  const collections = demoCollections(products);
  return {
    categories: demoCategories(),
    products,
    collections,
    coupons: demoCoupons({ products, collections }),
    search_terms: demoSearchTerms(),
  };
}
