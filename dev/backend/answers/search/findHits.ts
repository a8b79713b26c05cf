import type { Id } from '../../records/people';
import type { Request } from '../../request';
import { categoryPath, isInCategory } from '../../shop/categoryPath';
import type { KeptProduct } from '../../shop/goods';
import { isNewDeal, isOnSale } from '../../shop/pricesAt';
import { rangeOf } from '../../shop/productRecord';
import type { Shop } from '../../shop/shopOf';
import type { World } from '../../world';

/** What a search narrows by. */
export interface Conditions {
  /** In lower case. */
  term: string;
  brands: string[];
  onlyDeals: boolean;
  onlyNewDeals: boolean;
  categoryId?: Id;
  collectionId?: Id;
}

export function readConditions(world: World, body: Request['body']): Conditions {
  const categoryId = Number(body.category_id) || undefined;
  const collectionId = Number(body.promotion_category_id) || undefined;
  // A hero shelf sends one number as both.
  const isOnlyCategory = categoryId && !world.collections[collectionId ?? 0];
  return {
    term: typeof body.query === 'string' ? body.query.trim().toLowerCase() : '',
    brands: Array.isArray(body.brands) ? body.brands : [],
    onlyDeals: body.active_deals === true,
    onlyNewDeals: body.new_deals === true,
    categoryId,
    collectionId: isOnlyCategory ? undefined : collectionId,
  };
}

/** Keyboards differ in their apostrophes. */
const wordsOf = (text: string): string[] =>
  text.toLowerCase().replace(/’/g, "'").match(/\S+/g) ?? [];

function holdsTerm(world: World, product: KeptProduct, term: string) {
  const categories = categoryPath(world, product.category_id).map(({ name }) => name);
  const text = wordsOf([product.name, product.brand_name, ...categories].join(' ')).join(' ');
  return wordsOf(term).every((word) => text.includes(word));
}

/** The product of that very name first, then those with the words in their name: tea before steak. */
function distance({ name }: KeptProduct, term: string) {
  if (name.toLowerCase() === term) return 0;
  return wordsOf(term).every((word) => wordsOf(name).includes(word)) ? 1 : 2;
}

/** Best first. */
export function findHits(world: World, shop: Shop, conditions: Conditions) {
  const { term, brands, onlyDeals, onlyNewDeals, categoryId, collectionId } = conditions;
  return rangeOf(world, shop)
    .filter(
      (product) =>
        (!brands.length || brands.includes(product.brand_name)) &&
        (!onlyDeals || isOnSale(product)) &&
        (!onlyNewDeals || isNewDeal(product)) &&
        (!categoryId || isInCategory(world, product, categoryId)) &&
        (!collectionId || world.collections[collectionId]?.product_ids.includes(product.id)) &&
        holdsTerm(world, product, term),
    )
    .sort((one, other) => distance(one, term) - distance(other, term));
}
