/*
 * Shows a bundle's product with picture, price and name, and a quick add control over the right
 * edge. useCardLine gives the product that is drawn, and its line goes on to the frame. The
 * control reports when it expands, and that state dims the picture, fades the text and holds back
 * the way to the product's details.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { isOutOfStockNow } from '../../products/availability';
import { sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { CardFrame, CardText } from '../cards/CardFrame';
import { QuickAdd } from '../cards/quick-add/QuickAdd';
import { useCardLine } from '../cards/useCardLine';
import { ProductPicture } from '../ProductPicture';
import { ProductPrice } from '../ProductPrice';

/**
 * The keys are also the values that the size prop allows, so a new size is added here alone. It
 * changes the picture; the text takes the width that is left.
 */
const PICTURE_WIDTHS = { small: 56, medium: 64, large: 90 };
/** A higher limit is in nobody's way. */
const HIGHEST_LIMIT_SHOWN = 4;

interface SearchProductBundleProductCardProps {
  product: ProductRecord;
  size?: keyof typeof PICTURE_WIDTHS;
}

/** One product of a bundle. */
export function SearchProductBundleProductCard({
  product: given,
  size = 'medium',
}: SearchProductBundleProductCardProps) {
  const line = useCardLine(given, { isTile: true });
  // From here on the product of the line counts, not the one passed in.
  const { product } = line;
  // A limit of 4 is shown and one of 5 is not. The double negation below turns a 0 into false, as
  // a bare number must not be rendered outside a Text.
  const { purchaseLimit } = product;
  const [isExpanded, setIsExpanded] = useState(false);
  // Dims picture and name and takes the quick add control away, but a press still opens the
  // details.
  const isGone = isOutOfStockNow(product);
  const open = () => {
    if (!isExpanded) NavigationService.push('ProductDetails', { product });
  };

  return (
    <CardFrame line={line} open={open}>
      <View pointerEvents="box-none" style={cls('flx-row aic pa2')}>
        <ProductPicture
          url={product.image.url}
          style={[{ width: PICTURE_WIDTHS[size] }, (isExpanded || isGone) && cls('o-60')]}
        />
        <CardText isFaded={isExpanded} style={[cls('flx-i ml2'), ROOM_FOR_PLUS]}>
          <ProductPrice product={product} size={sizeLabel(product, true)} />
          <Text numberOfLines={2} style={[cls('f_b2 GREY_9'), isGone && cls('o-60')]}>
            {product.name}
          </Text>
          {!!purchaseLimit && purchaseLimit <= HIGHEST_LIMIT_SHOWN && (
            <Text style={cls('f_c3 GREY_6')}>{format(TEXT.PURCHASE_LIMIT, purchaseLimit)}</Text>
          )}
        </CardText>
        {!isGone && (
          <QuickAdd
            product={product}
            onExpandedStateChanged={setIsExpanded}
            style={cls('absolute top-0 bottom-0 right-2 aic wp45')}
          />
        )}
      </View>
    </CardFrame>
  );
}

/**
 * The control is placed absolutely and takes no room in the row, so this margin keeps the text
 * from running under it.
 */
const ROOM_FOR_PLUS = { marginRight: 45 };
