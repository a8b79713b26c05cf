import type { Bundle, Endcap, Product } from '../../records/catalogue';
import { isInCategory } from '../../shop/categoryPath';
import { subtotalOf } from '../../shop/lineCost';
import { findProducts, rangeOf } from '../../shop/productRecord';
import { productShelf } from '../../shop/productShelf';
import type { Shop } from '../../shop/shopOf';
import type { World } from '../../world';

/** A term is whatever somebody typed, 'constructor' too. */
const entryFor = <Entry>(table: Record<string, Entry[]>, term: string) =>
  Object.hasOwn(table, term) ? table[term]! : [];

export const endcapsFor = (world: World, term: string): Endcap[] =>
  entryFor(world.search_terms.endcaps, term).map(({ query, ...endcap }) => ({
    ...endcap,
    image_background_url: `/media/${endcap.slot_size * 480}x480/endcap-${endcap.id}.png`,
    click_uri: `larko://search?query=${encodeURIComponent(query)}`,
    view_scope_title: term,
    view_scope_id: `search-${term}`,
    category_name: world.categories[endcap.category_id]?.name ?? '',
  }));

export const bundlesFor = (world: World, shop: Shop, hits: Product[]): Bundle[] =>
  hits.flatMap((anchor_product) => {
    const { bundle } = world.products[anchor_product.id]!;
    const products = findProducts(world, shop, bundle?.product_ids ?? []);
    if (!bundle || !products.length) return [];
    return {
      bundle_id: bundle.id,
      display_name: bundle.name,
      bundle_price: subtotalOf(products.map((product) => ({ product, qty: 1 }))) / 100,
      anchor_product,
      tags: [],
      products,
    };
  });

/** Some terms are answered with a shelf for each of a few categories, instead of with hits. */
export const shelvesFor = (world: World, shop: Shop, term: string) =>
  entryFor(world.search_terms.shelves, term).map((category_id) => {
    const { name, parent_id = 0 } = world.categories[category_id]!;
    const products = rangeOf(world, shop).filter((one) => isInCategory(world, one, category_id));
    const parent_category = world.categories[parent_id]?.name;
    return productShelf(world, shop, 'category', name, products, { category_id, parent_category });
  });
