import { type RouteProp, useRoute } from '@react-navigation/native';
import { Analytics } from '../../analytics/Analytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { RowDivider } from '../../components/layout/RowDivider';
import { SectionHeader } from '../../components/lists/SectionHeader';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageSectionList } from '../../components/page/PageSectionList';
import { cls } from '../../components/theme/classes';
import { ORDER_CONTEXT } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { useScreenContext } from '../../shopping/useScreenContext';
import { TEXT } from '../../text/TEXT';
import { ADD_ORDER_PAGE } from '../parts/receiptTestIds';
import { trackPastOrderProductViewed } from '../parts/trackPastOrderProductViewed';
import {
  mapOrderLinesForSectionList,
  type ReceiptSection,
} from '../record/mapOrderLinesForSectionList';
import { isOrderCancelled } from '../record/orderStatuses';
import { ReorderHeading } from './ReorderHeading';
import { ReorderRow } from './ReorderRow';

const Lines = WithImpressions(PageSectionList);

/** A whole page, whatever its name: what a reorder has put into the cart, and what it could not. */
export function AddOrderToCartActionSheet() {
  useComponentTrace('AddOrderToCartActionSheet');
  const { order, productsToDisable, somethingHasChanged } =
    useRoute<RouteProp<Routes, 'AddOrderToCartActionSheet'>>().params;
  const close = useRemoveRoute();
  useScreenContext(ORDER_CONTEXT.CART);

  function goToCart() {
    close();
    NavigationService.push('Cart');
  }
  const titleOf = ({ title, data }: ReceiptSection) =>
    data.length > 0 && !isOrderCancelled(order.status) && title !== TEXT.RECEIPT_DELIVERED && title;

  return (
    <Analytics order_id={order.id} source={PRODUCT_SOURCES.PAST_ORDER}>
      <Page>
        <PageHeader>
          <HeaderLeft>
            <HeaderBackButton onPress={close} />
          </HeaderLeft>
          <HeaderRightCartButton />
        </PageHeader>
        <Lines
          testID="actionSheetSectionList"
          sections={mapOrderLinesForSectionList({ order, productsToDisable, forActionSheet: true })}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={<ReorderHeading order={order} hasChanged={somethingHasChanged} />}
          renderSectionHeader={({ section }) => (
            <SectionHeader text={titleOf(section)} style={cls('gutter-h pt3')} />
          )}
          renderItem={({ item, index }) => <ReorderRow line={item} index={index} />}
          ItemSeparatorComponent={RowDivider}
          stickySectionHeadersEnabled={false}
          onItemImpression={(seen) =>
            trackPastOrderProductViewed(seen, { order_id: order.id, screen_name: 'order_receipt' })
          }
          initialNumToRender={9}
          maxToRenderPerBatch={6}
          updateCellsBatchingPeriod={50}
          windowSize={12}
        />
        <PageFooterCTA
          testID={ADD_ORDER_PAGE.CONTINUE_TO_CART}
          text={TEXT.CONTINUE_TO_CART}
          onPress={goToCart}
        />
      </Page>
    </Analytics>
  );
}
