import type { Goods } from '../../shop/goods';
import { demoCategories } from './categories';
import { demoCollections } from './collections';
import { demoCoupons } from './coupons';
import { demoProducts } from './products';

/** What every world has on its shelves. */
export function demoGoods(): Omit<Goods, 'promotions'> {
  const products = demoProducts();
  const collections = demoCollections();
  return { categories: demoCategories(), products, collections, coupons: demoCoupons(products) };
}
