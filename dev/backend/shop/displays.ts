import type { Shelf } from '../records/catalogue';
import type { Id } from '../records/people';

/** What the world keeps of how the stores show their goods. */
export interface Displays {
  /** The shelves of the two tabs, for stores that have none of their own. */
  usual_front: StoreFront;
  /** By store. */
  store_fronts: Record<Id, StoreFront>;
  /** By slug. */
  landing_pages: Record<string, LandingPage>;
  /** What stands above everything on Home, by store. */
  banners: Record<Id, string>;
}

type StoreFront = Record<'home' | 'deals', KeptShelf[]>;

interface LandingPage {
  slug: string;
  type: string;
  title: string;
  shelves: KeptShelf[];
}

export type KeptShelf = Pick<Shelf, 'type' | 'name'> & { metadata?: Shelf['metadata'] } & Filling;

type Filling =
  /** Sent as they are. */
  | { holds: 'items'; items: object[] }
  | ({ holds: 'products' } & ProductChoice)
  | { holds: 'coupons'; coupon_ids: string[] }
  /** The customer's promotions that count for a whole order. */
  | { holds: 'own offers' }
  /** The promotions on some products, then these items. */
  | { holds: 'product offers'; items: object[] };

/** Each condition narrows. */
export interface ProductChoice {
  category_id?: Id;
  collection_id?: Id;
  deals?: 'all' | 'new';
  /** By this customer, before. */
  bought?: boolean;
}
