import type { Id } from '../../records/people';
import { categoryPicture } from '../../shop/categoryPath';
import type { KeptShelf, ProductChoice } from '../../shop/displays';
import type { Goods } from '../../shop/goods';

type Metadata = KeptShelf['metadata'];
export type Catalogue = Pick<Goods, 'categories' | 'collections'>;

export const given = (
  type: string,
  name: string,
  items: object[],
  metadata?: Metadata,
): KeptShelf => ({ type, name, metadata, holds: 'items', items });

export const products = (
  type: string,
  name: string,
  choice: ProductChoice,
  metadata?: Metadata,
): KeptShelf => ({ type, name, metadata, holds: 'products', ...choice });

export const ownOffers = (name: string, design_type: 'carousel' | 'stack'): KeptShelf => ({
  type: 'campaign_promos',
  name,
  metadata: { design_type },
  holds: 'own offers',
});

export const coupons = (name: string): KeptShelf => ({
  type: 'coupons',
  name,
  holds: 'coupons',
  coupon_ids: Array.from({ length: 8 }, (_, index) => `c-${101 + index}`),
});

/** The pictures of a collection, by where they are shown. */
const PICTURES = {
  small: (id: Id) => `/media/360x360/group-${id}.webp`,
  large: (id: Id) => `/media/1050x700/table-${id}.webp`,
  wide: (id: Id) => `/media/1600x896/spread-${id}.webp`,
  /** Free in the middle, where the app writes. */
  behindText: (id: Id) => `/media/1600x896/frame-${id}.webp`,
};

export const categoryItems = ({ categories }: Catalogue, ids: Id[]) =>
  ids.map((id) => ({ id, name: categories[id]!.name, image_url: categoryPicture(id) }));

export const brandItems = ({ collections }: Catalogue, ids: Id[]) =>
  ids.map((id) => ({
    id,
    name: collections[id]!.name,
    image_url: `/media/384x384/brand-${id}.webp`,
  }));

/** Collections as promotions that give nothing off: they only lead to their products. */
export const featured = ({ collections }: Catalogue, picture: keyof typeof PICTURES, ids: Id[]) =>
  ids.map((id, position) => {
    const { name, tag_line } = collections[id]!;
    const images = [{ image_url: PICTURES[picture](id) }];
    return {
      id,
      promotion_id: id,
      display_name: name,
      display_description: tag_line,
      category_name: name,
      view_scope_title: name,
      view_scope_id: `collection-${id}`,
      promotion_params: { id, category_id: id, position, images },
    };
  });

export const heroImage = (name: string, id: Id, tag_line: string, metadata: Metadata) =>
  given('hero_image', name, [{ tag_line, image_url: PICTURES.behindText(id) }], metadata);

function heroOf({ collections }: Catalogue, id: Id) {
  const { name, tag_line } = collections[id]!;
  return {
    id,
    name,
    tag_line,
    category_id: id,
    promotion_category_id: id,
    image_url: PICTURES.wide(id),
  };
}

export function heroCategories(goods: Catalogue, id: Id, categoryIds: Id[]) {
  const hero = heroOf(goods, id);
  const items = categoryItems(goods, categoryIds).map((item) => ({
    ...item,
    image_url: `/media/400x400/aisle-${item.id}.webp`,
  }));
  return given('hero_categories', hero.name, items, hero);
}

export function heroProducts(goods: Catalogue, id: Id) {
  const hero = heroOf(goods, id);
  return products('hero_products', hero.name, { collection_id: id }, hero);
}
