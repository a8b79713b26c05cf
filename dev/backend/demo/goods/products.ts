import { DAY, instantIn } from '../../instant';
import type { Goods } from '../../shop/goods';
import { isOnSale } from '../../shop/pricesAt';
import { aisleProducts } from './aisleProducts';
import { namedProducts } from './namedProducts';
import { shirtVariations, sockVariations } from './variations';

const CORNER_FOODS = 2;

export function demoProducts(): Goods['products'] {
  const products: Goods['products'] = {};
  for (const one of [...namedProducts(), ...aisleProducts()]) products[one.id] = one;
  for (const one of [...shirtVariations(products[10007]!), ...sockVariations(products[10041]!)])
    products[one.id] = one;

  const deals = Object.values(products).filter(isOnSale);
  for (const [index, deal] of deals.entries())
    deal.deal_began_at = instantIn(index % 2 ? -10 * DAY : 0);
  for (const one of Object.values(products))
    if ((one.parent_product_id ?? one.id) % 3 === 0) one.not_sold_at = [CORNER_FOODS];
  return products;
}
