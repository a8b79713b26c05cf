/*
 * Draws a bundle's title and its products in a line, on a card whose height follows from its
 * content. The frame needs that size in numbers, so the card is laid out first, onLayout puts its
 * measures in state, and the next draw adds the frame. The frame stands before the content in the
 * tree and is painted under it.
 */
import { Fragment, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { whileShown } from '../../components/screen/whileShown';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import type { PlacedBundle } from './GridCell';
import { SearchProductBundleContainer } from './SearchProductBundleContainer';
import { SearchProductBundleProductCard } from './SearchProductBundleProductCard';

interface SearchProductBundleProps {
  bundle: PlacedBundle;
  /**
   * The width of a single tile: 180 makes a card of 360.
   */
  itemWidth: number;
  /** It has tiles beside it, and does not fill its row. */
  isFloating?: boolean;
}

/** Products that go with the one above it, on a card two tiles wide. */
export function SearchProductBundle({
  bundle,
  itemWidth,
  isFloating = false,
}: SearchProductBundleProps) {
  const { title, products, cutoutLocation, flushLeft, flushRight } = bundle;
  // Undefined until the first layout, and until then the card has no frame.
  const [card, setCard] = useState<LayoutRectangle>();
  // Two products leave more width for each than three do, so their pictures are larger. A card
  // that does not float uses the small size, whatever the count.
  const floatingSize = products.length < 3 ? 'large' : 'medium';
  // For a floating card. A flush side gets the larger padding because the frame's white strip is
  // wider there.
  const insets = [cls(flushLeft ? 'pl3' : 'pl1'), cls(flushRight ? 'pr3' : 'pr1')];
  return (
    <View
      style={[cls('bg-GREY_05'), { width: 2 * itemWidth, marginTop: -8 }]}
      onLayout={whileShown(setCard)}
    >
      {card && (
        <SearchProductBundleContainer
          width={card.width}
          height={card.height}
          {...{ cutoutLocation, flushLeft, flushRight, isFloating }}
        />
      )}
      <View style={[cls('mv3 mh3 pt1 pb2'), isFloating && insets]}>
        <Heading level={2} style={cls('mv1 f_t2 GREY_9')}>
          {title}
        </Heading>
        <View style={cls('layer_2 br2')}>
          {products.map((product, index) => (
            <Fragment key={product.key}>
              {index > 0 && <VerticalDividerLine />}
              <Analytics bundle_product_index={index}>
                <SearchProductBundleProductCard
                  product={product}
                  size={isFloating ? floatingSize : 'small'}
                />
              </Analytics>
            </Fragment>
          ))}
        </View>
      </View>
    </View>
  );
}
