import { PRODUCT_SHELF_TYPES } from '../config/constants';
import type { ProductRecord } from '../products/ProductRecord';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { getViewAll } from './parts/getViewAll';
import { ProductRow } from './parts/ProductRow';
import { useNewDealsDot } from './parts/useNewDealsDot';
import type { RendererProps } from './RendererProps';

/** A row of product tiles. */
export function ProductShelf({ shelf, targetShopTab, preventAnalytics, style }: RendererProps) {
  const [hasNews, markViewed] = useNewDealsDot(shelf);
  const viewAll = getViewAll(shelf, targetShopTab);
  return (
    <ProductRow
      title={shelf.name}
      accessibilityLabel={format(TEXT.SHELF_HEADER_PRODUCTS_ARIA, shelf.name ?? '')}
      icon={shelf.type === PRODUCT_SHELF_TYPES.NEW_DEALS_THIS_WEEK ? 'fire' : undefined}
      showIndicator={hasNews}
      viewAllPressed={
        viewAll &&
        (() => {
          markViewed();
          viewAll();
        })
      }
      data={shelf.items as ProductRecord[]}
      onUse={markViewed}
      preventAnalytics={preventAnalytics}
      style={style}
    />
  );
}
