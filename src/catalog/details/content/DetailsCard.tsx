/*
 * Lays out the card of the product page, from the name down to the tabs. Two records run through
 * it: `product`, as the page passes it, and `chosen`, which `useChosenVariation` derives from it.
 * Price, size, the "Buy 1, Get 1" line, stock and limit follow the chosen one; name, promotion,
 * coupon, actions and tabs are given the page's own.
 */
import { View } from 'react-native';
import { COLUMN } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import type { CouponRecord } from '../../../coupons/CouponRecord';
import { isKnownCoupon } from '../../../coupons/couponsSelectors';
import { ProductDetailsCoupon } from '../../../coupons/ProductDetailsCoupon';
import { NavigationService } from '../../../navigation/NavigationService';
import { isAtLimit } from '../../../products/availability';
import type { ProductAttribute, ProductRecord } from '../../../products/ProductRecord';
import type { PromotionRecord } from '../../../products/PromotionRecord';
import { ProductDetailPromotionDetails } from '../../../promotions/ProductDetailPromotionDetails';
import { useCurrentContext } from '../../../shopping/useCurrentContext';
import { LowStockOrLimit } from '../../cards/LowStockOrLimit';
import { ProductPromoIndicator } from '../../cards/ProductPromoIndicator';
import { openSearchToPromo } from '../../openSearch';
import { useChosenVariation } from '../../useChosenVariation';
import { ProductDetailsPriceAndSize } from '../../variations/ProductDetailsPriceAndSize';
import { VariationPicker } from '../../variations/VariationPicker';
import { ProductDetailsTabs } from '../tabs/ProductDetailsTabs';
import { NameRow } from './NameRow';
import { ProductDetailsContentActions } from './ProductDetailsContentActions';
import { ProductDetailsForYou } from './ProductDetailsForYou';

export interface DetailsCardProps {
  product: ProductRecord;
  /** Empty where the wallet has none for the product. */
  coupon: Partial<CouponRecord>;
  dietaryPreferencesMatches: ProductAttribute[];
}

/** What the product is and costs, and the ways to have it. */
export function DetailsCard({ product, coupon, dietaryPreferencesMatches }: DetailsCardProps) {
  const { isOrderContext } = useCurrentContext();
  // While a choice is missing, `chosen` is not yet one thing to buy, so the limit is held back
  // even if `isAtLimit` says yes. The notice for sold-out goods has no such condition.
  const { chosen, isChoiceMissing } = useChosenVariation(product);
  // A promotion takes precedence over a coupon. This holds in an order too, where the promotion
  // itself is hidden: a product with both then shows neither. The picker needs a `parent`, so a
  // product without a family has none.
  return (
    <View testID="product-details-card" style={COLUMN}>
      <View style={[cls('gutter-h gutter-t'), { gap: 8 }]}>
        <NameRow product={product} />
        <ProductDetailsPriceAndSize product={chosen} />
        <ProductDetailsForYou dietaryPreferencesMatches={dietaryPreferencesMatches} />
        <ProductPromoIndicator bogo={chosen.bogo} />
        <LowStockOrLimit
          product={chosen}
          displayPurchaseLimit={!isChoiceMissing && isAtLimit(chosen)}
          displayOutOfStock={chosen.outOfStock}
        />
        {!isOrderContext && (
          <ProductDetailPromotionDetails promotion={product.promotion} onPress={goToPromotion} />
        )}
      </View>
      {product.parent && <VariationPicker style={cls('mt3')} />}
      {!product.promotion && isKnownCoupon(coupon) && (
        <ProductDetailsCoupon coupon={coupon} product={product} style={cls('mh3 mt3')} />
      )}
      <ProductDetailsContentActions product={product} />
      <ProductDetailsTabs product={product} />
    </View>
  );
}

function goToPromotion({ promotion_params, display_name }: PromotionRecord) {
  // The product pages leave the stack first, also those opened from a shelf on top of one another,
  // so that the search does not open with them still there.
  NavigationService.popToTop();
  openSearchToPromo({ category_id: promotion_params.category_id, display_name });
}
