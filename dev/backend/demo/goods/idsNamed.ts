import type { Goods } from '../../shop/goods';

/** Aisle products are known by name: their ids move when a row is added. */
export const idsNamed = (products: Goods['products'], ...names: string[]) =>
  names.map((name) => {
    const product = Object.values(products).find((one) => one.name === name);
    if (!product) throw new Error(`The demo shop has no ${name}.`);
    return product.id;
  });
