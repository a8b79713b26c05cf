/*
 * Shows one product on a page of its own, or a skeleton while there is no product to show.
 * `ProductDetails` takes the opener's record from the route, passes it through `useShownProduct`
 * and reports the opening; `ProductPage` then works out the variations, coupon and dietary matches
 * and hands them down. The variations travel by context, the rest by props. The place among the
 * pictures and whether they fill the page are kept here, because the header, the pictures and the
 * content over them all depend on one or both.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import { CriteoService } from '../../analytics/CriteoService';
import { nameEvent } from '../../analytics/nameEvent';
import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { useMount } from '../../components/hooks/useMount';
import { Page } from '../../components/page/Page';
import { cls } from '../../components/theme/classes';
import { Foot } from '../../components/toast/Foot';
import { getCurrentCoupon } from '../../coupons/couponsSelectors';
import type { Routes } from '../../navigation/routes';
import type { ProductRecord } from '../../products/ProductRecord';
import { useVariations } from '../variations/useVariations';
import { VariationsContext } from '../variations/VariationsContext';
import { ProductDetailsScrollableContent } from './content/ProductDetailsScrollableContent';
import { ProductDetailsScrollableContentSkeleton } from './content/ProductDetailsScrollableContentSkeleton';
import { ProductDetailsHeader } from './ProductDetailsHeader';
import { useDietaryMatches } from './useDietaryMatches';
import { useShownProduct } from './useShownProduct';
import { ProductDetailsImageViewer } from './viewer/ProductDetailsImageViewer';
import { ProductDetailsPanResponder } from './viewer/ProductDetailsPanResponder';

/** One product, large. It asks no server for it: whoever opens the page has the record. */
export function ProductDetails() {
  const { name: location, params } = useRoute<RouteProp<Routes, 'ProductDetails'>>();
  const { product: opened, fromShelf } = params ?? {};
  const product = useShownProduct(opened);
  // Has to stand above the early return, since hooks must run in the same order on each draw.
  // Without a product at that moment nothing is reported.
  useMount(() => product && reportOpening(product, location));
  // The hooks that need a record live in `ProductPage`, so they run only once there is one.
  if (product) return <ProductPage product={product} fromShelf={fromShelf} />;
  return (
    <Page isWide testID="product-details">
      <ProductDetailsHeader fromShelf={fromShelf} />
      <ProductDetailsScrollableContentSkeleton />
    </Page>
  );
}

function ProductPage({ product, fromShelf }: { product: ProductRecord; fromShelf?: boolean }) {
  useComponentTrace('ProductDetails');
  const variations = useVariations(product);
  const coupon = useSelector(getCurrentCoupon(product.coupon_id));
  const dietaryPreferencesMatches = useDietaryMatches(product);

  const [expanded, setExpanded] = useState(false);
  const [pagedTo, setPagedTo] = useState(0);
  const count = variations.imageAssets.images.length;
  // The line in the cart may know of more pictures than the opener did, or of fewer.
  const within = (index: number) => Math.max(0, Math.min(count - 1, index));
  // The old index is brought into range before the step is added. If it was 4 and only 3 pictures
  // are left, the page shows 2, and a step of -1 leads to 1. Without the inner call it would go
  // from 4 to 3, be cut to 2, and the swipe would seem to do nothing.
  const handleSwipe = (delta: number) => setPagedTo((index) => within(within(index) + delta));
  // One object for both the pictures and the layer that takes the swipes, so that they agree on
  // the index.
  const paging = { activeIndex: within(pagedTo), handleSwipe, expanded };

  // The key on the pan responder is the number of pictures: when that changes, the responder is
  // mounted anew instead of going on with what it held for the old number. With no pictures there
  // is none, and nothing can be expanded.
  return (
    <VariationsContext value={variations}>
      <ProductAnalytics source={PRODUCT_SOURCES.FROM_DETAIL} product={product} coupon={coupon}>
        <Page isWide testID="product-details">
          <ProductDetailsHeader
            title={variations.variantName}
            fromShelf={fromShelf}
            onCollapse={expanded ? () => setExpanded(false) : undefined}
          />
          {/* Choices and quantity may stand anywhere on it. */}
          <Foot style={cls('flx-i ovh')}>
            <ProductDetailsImageViewer
              {...paging}
              imageAssets={variations.imageAssets}
              isFeatured={product.featured}
              isBuyAgain={product.bought}
              isForYou={product.for_you || dietaryPreferencesMatches.length > 0}
            />
            <ProductDetailsScrollableContent
              {...{ product, coupon, dietaryPreferencesMatches, expanded }}
              overImages={
                count > 0 && (
                  <ProductDetailsPanResponder
                    key={count}
                    {...paging}
                    count={count}
                    onExpand={() => setExpanded(true)}
                  />
                )
              }
            />
          </Foot>
        </Page>
      </ProductAnalytics>
    </VariationsContext>
  );
}

/** The page is not the current route before it has been drawn once, and so names itself. */
function reportOpening(product: ProductRecord, location: string) {
  // The beacon is optional and comes with the record; the view is tracked with or without it.
  const beacon = product.beacons?.onClickBeacon;
  if (beacon) CriteoService.sendBeacon(beacon);
  AnalyticsService.track(nameEvent(PRODUCT_EVENTS.VIEWED, 'From Details'), {
    ...buildBaseProductAnalytics(product),
    grid_index: 0,
    location,
  });
}
