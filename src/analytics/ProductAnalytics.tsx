import type { ReactNode } from 'react';
import type { ProductRecord } from '../products/ProductRecord';
import { getCurrentContext } from '../shopping/contextSelectors';
import { store } from '../state/store';
import { AnalyticsScope } from './Analytics';
import { buildBaseProductAnalytics } from './buildBaseProductAnalytics';
import type { Checked } from './EventName';

interface ProductAnalyticsProps {
  product?: Partial<ProductRecord>;
  coupon?: unknown;
  children?: ReactNode;
}

/** Declares a product, and whatever else is given, for every tracked control inside. */
export const ProductAnalytics = <const Own extends Checked<Own>>({
  product = {},
  coupon,
  children,
  ...own
}: Own & ProductAnalyticsProps) => (
  <AnalyticsScope
    getOwn={() => ({
      ...own,
      ...describe(product, coupon),
      destination: getCurrentContext(store.getState()),
    })}
  >
    {children}
  </AnalyticsScope>
);

/** A record without a type goes along as it is, but for what the customer wrote. */
function describe(product: Partial<ProductRecord>, coupon: unknown) {
  if (product.type) return buildBaseProductAnalytics(product);
  const { note: _, ...fields } = product;
  return { ...fields, coupon };
}
