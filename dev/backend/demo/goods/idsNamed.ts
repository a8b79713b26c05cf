import type { Goods } from '../../shop/goods';

/** Aisle products are known by name: their ids move when a row is added. */
export function idsNamed(products: Goods['products'], ...names: string[]) {
  const all = Object.values(products);
  return names.map((name) => {
    const product = all.find((one) => one.name === name);
    if (!product) throw new Error(`The demo shop has no ${name}.`);
    return product.id;
  });
}
