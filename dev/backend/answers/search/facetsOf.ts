import type { Facet, VisualFacet } from '../../records/catalogue';
import type { Id } from '../../records/people';
import { categoryPath, categoryPicture, childrenOf } from '../../shop/categoryPath';
import type { KeptProduct } from '../../shop/goods';
import { isOnSale } from '../../shop/pricesAt';
import type { Shop } from '../../shop/shopOf';
import type { World } from '../../world';
import { type Conditions, findHits } from './findHits';

/** 'Produce > Fruit' */
const pathName = (world: World, id: Id) =>
  categoryPath(world, id)
    .map(({ name }) => name)
    .join(' > ');

function countOf<Key>(keys: Key[], chosen: Key[]) {
  const counts = new Map(chosen.map((key) => [key, 0]));
  for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1);
  return [...counts];
}

/** Each parent before its children, down to the levels asked for. What is chosen is always among them. */
function categoryItems(
  world: World,
  hits: KeptProduct[],
  conditions: Conditions,
  asked: unknown[],
) {
  const { categoryId, collectionId } = conditions;
  const ids = hits.flatMap(({ category_id }) =>
    categoryPath(world, category_id)
      .filter((_, level) => asked.includes(`h${level + 1}categories`))
      .map(({ id }) => id),
  );
  const items = countOf(ids, categoryId && world.categories[categoryId] ? [categoryId] : [])
    .map(([id, count]) => ({
      id,
      name: pathName(world, id),
      count: id === categoryId ? hits.length : count,
    }))
    .sort((one, other) => String(one.id).localeCompare(String(other.id)));
  // The app takes the title of a promotion's products from here.
  const collection = !categoryId && world.collections[collectionId ?? 0];
  return collection
    ? [{ id: collection.id, name: collection.name, count: hits.length }, ...items]
    : items;
}

/** Counted as if no brand were chosen, so that a second one can be. */
function brandItems(world: World, shop: Shop, conditions: Conditions) {
  const hits = findHits(world, shop, { ...conditions, brands: [] });
  return countOf(
    hits.map(({ brand_name }) => brand_name),
    conditions.brands,
  )
    .map(([name, count]) => ({ name, count }))
    .sort((one, other) => other.count - one.count || one.name.localeCompare(other.name));
}

export function facetsOf(
  world: World,
  shop: Shop,
  conditions: Conditions,
  hits: KeptProduct[],
  asked: unknown[],
) {
  const count = hits.filter(isOnSale).length;
  const facets: Facet[] = [
    { facet: 'categories', items: categoryItems(world, hits, conditions, asked) },
    { facet: 'brands', items: brandItems(world, shop, conditions) },
    {
      facet: 'active_deals',
      items: count || conditions.onlyDeals ? [{ name: 'active_deals', count }] : [],
    },
  ];
  return facets.filter(({ items }) => items.length);
}

export const visualFacetsOf = (world: World, categoryId: Id = 0): VisualFacet[] =>
  world.categories[categoryId]?.has_visual_facets
    ? childrenOf(world, categoryId).map(({ id }) => ({
        name: pathName(world, id),
        type: 'category',
        image: categoryPicture(id),
        category_id: id,
      }))
    : [];
