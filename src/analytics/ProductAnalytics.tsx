import type { ReactNode } from 'react';
import type { ProductRecord } from '../catalog/ProductRecord';
import { getCurrentContext } from '../orders/contextSelectors';
import { store } from '../state/store';
import { AnalyticsScope } from './Analytics';
import { buildBaseProductAnalytics } from './buildBaseProductAnalytics';
import type { Checked } from './EventName';

interface ProductAnalyticsProps {
  /** A record without a type is sent as it is, with its coupon. */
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
      ...(product.type ? buildBaseProductAnalytics(product) : { ...product, coupon }),
      destination: getCurrentContext(store.getState()),
    })}
  >
    {children}
  </AnalyticsScope>
);
