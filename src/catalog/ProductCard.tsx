import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SelectedIndicator } from '../components/choices/SelectedIndicator';
import type { IconName } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { cls } from '../components/theme/classes';
import type { CouponRecord } from '../coupons/CouponRecord';
import { NavigationService } from '../navigation/NavigationService';
import { isAtLimit, isOutOfStockNow } from '../products/availability';
import type { ProductRecord } from '../products/ProductRecord';
import { badgesOf, limitBadge } from './cards/BADGES';
import { CardFrame, CardText } from './cards/CardFrame';
import type { CardOptions } from './cards/CardSurface';
import { ProductBadge } from './cards/ProductBadge';
import { QuickAdd } from './cards/quick-add/QuickAdd';
import { TileText } from './cards/TileText';
import { useCardDeal } from './cards/useCardDeal';
import { useCardLine } from './cards/useCardLine';
import { ProductPicture } from './ProductPicture';
import { TILE } from './TILE';

interface ProductCardProps extends CardOptions {
  product: ProductRecord;
  /** Gives the tile its width. */
  style?: StyleProp<ViewStyle>;
  selectionModeIcon?: IconName;
  /** In place of the wallet's. */
  coupon?: Partial<CouponRecord>;
  rowIndex?: number;
  /** Each add asks for related products under the tile's row. */
  showShelf?: (under: { productKey: number; shelfIndex: number }) => void;
  onPressCallback?: () => void;
  onIncrementCallback?: () => void;
}

/** The tile of grids and shelves. */
export function ProductCard({
  product: given,
  style,
  selectionModeIcon,
  coupon: givenCoupon,
  rowIndex = 0,
  showShelf,
  onIncrementCallback,
  ...options
}: ProductCardProps) {
  const line = useCardLine(given, { isTile: true });
  const { product } = line;
  const { indicator, ...offer } = useCardDeal(product, styles.indicator, givenCoupon);
  const isOnDetails = useRoute().name === 'ProductDetails';
  const [isExpanded, setIsExpanded] = useState(false);
  const isGone = isOutOfStockNow(product);
  const fade = (isExpanded || isGone) && cls('o-60');

  const open = () => {
    if (isExpanded) return;
    const stacked = isOnDetails && { fromShelf: true, key: `id-${product.id}` };
    NavigationService.push('ProductDetails', { product, ...stacked });
  };
  const onIncrement = () => {
    if (given.id) showShelf?.({ productKey: given.id, shelfIndex: rowIndex });
    onIncrementCallback?.();
  };

  return (
    <CardFrame
      {...options}
      {...offer}
      line={line}
      open={open}
      onIncrement={onIncrement}
      style={[styles.tile, style]}
    >
      <View pointerEvents="box-none">
        {isExpanded && isAtLimit(product) ? (
          <ProductBadge badge={limitBadge(product)} style={styles.badge} />
        ) : (
          <ProductBadge badge={badgesOf(product)[0]} style={[styles.badge, fade]} />
        )}
        <ProductPicture url={product.image.url} style={fade} />
        {options.isSelectionMode ? (
          <CardText style={cls('absolute bottom-1 right-1 br5 bg-WHITE')}>
            <SelectedIndicator
              selected={!!options.selected}
              name={selectionModeIcon ?? ICONS.CHECK_CIRCLE_FILLED}
              size={32}
              style={cls('w4 h4')}
            />
          </CardText>
        ) : (
          !isGone && (
            <QuickAdd
              product={product}
              onExpandedStateChanged={setIsExpanded}
              onIncrement={onIncrement}
              style={cls('absolute bottom-1 left-1 right-1')}
            />
          )
        )}
      </View>
      <TileText product={product} indicator={indicator} isFaded={isExpanded} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  tile: { minWidth: TILE.MIN_WIDTH, paddingHorizontal: 16, paddingVertical: 12 },
  badge: { position: 'absolute', top: 0, left: 0, borderTopLeftRadius: 8 },
  indicator: { marginTop: 4, marginBottom: 2 },
});
