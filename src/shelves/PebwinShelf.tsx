import type { ComponentType } from 'react';
import { Analytics } from '../analytics/Analytics';
import { KeepImpressions } from '../components/lists/KeepImpressions';
import { ErrorBoundary } from '../components/screen/ErrorBoundary';
import { OTHER_SHELF_TYPES, PRODUCT_SHELF_TYPES, PROMOTION_SHELF_TYPES } from '../config/constants';
import { CouponsShelf } from '../coupons/CouponsShelf';
import { PromoProgressShelf } from '../promotions/PromoProgressShelf';
import { JumboPromotionsShelf } from './featured/JumboPromotionsShelf';
import { PromoShelf } from './featured/PromoShelf';
import { HeroCategoriesShelf } from './hero/HeroCategoriesShelf';
import { HeroImageShelf } from './hero/HeroImageShelf';
import { HeroProductsShelf } from './hero/HeroProductsShelf';
import { BrandsShelf } from './links/BrandsShelf';
import { PopularCategoriesShelf } from './links/PopularCategoriesShelf';
import { MarketingPromotionsShelf } from './marketing/MarketingPromotionsShelf';
import { ProductShelf } from './ProductShelf';
import type { RendererProps } from './RendererProps';

const RENDERERS: Partial<Record<string, ComponentType<RendererProps>>> = {
  ...Object.fromEntries(Object.values(PRODUCT_SHELF_TYPES).map((type) => [type, ProductShelf])),
  [PROMOTION_SHELF_TYPES.LARGE_PROMOTIONS]: PromoShelf,
  [PROMOTION_SHELF_TYPES.SMALL_PROMOTIONS]: PromoShelf,
  [OTHER_SHELF_TYPES.CART_PROMO_PROGRESS]: PromoProgressShelf,
  [OTHER_SHELF_TYPES.POPULAR_CATEGORIES]: PopularCategoriesShelf,
  [OTHER_SHELF_TYPES.MARKETING_PROMOS]: MarketingPromotionsShelf,
  [OTHER_SHELF_TYPES.HERO_IMAGE]: HeroImageShelf,
  [OTHER_SHELF_TYPES.HERO_PRODUCTS]: HeroProductsShelf,
  [OTHER_SHELF_TYPES.HERO_CATEGORIES]: HeroCategoriesShelf,
  [OTHER_SHELF_TYPES.JUMBO_PROMOTIONS]: JumboPromotionsShelf,
  [OTHER_SHELF_TYPES.BRANDS]: BrandsShelf,
  [OTHER_SHELF_TYPES.COUPONS]: CouponsShelf,
};

/** Draws a shelf of the server by its type. One that is unknown, empty or broken is left out, gaps included. */
export function PebwinShelf(props: RendererProps) {
  const { type, name, items } = props.shelf;
  const Renderer = RENDERERS[type];
  if (!Renderer || !items?.length) return null;
  return (
    <ErrorBoundary data={props.shelf}>
      <Analytics shelf_name={name}>
        <KeepImpressions row={props.shelf}>
          <Renderer {...props} />
        </KeepImpressions>
      </Analytics>
    </ErrorBoundary>
  );
}
