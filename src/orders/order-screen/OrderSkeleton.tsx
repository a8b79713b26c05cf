import { Fragment } from 'react';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { ScrollView } from '../../components/lists/ScrollView';
import { COLUMN } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';
import { OrderReceiptHeaderSkeleton } from './skeleton/OrderReceiptHeaderSkeleton';
import { OrderReceiptPaymentSummarySkeleton } from './skeleton/OrderReceiptPaymentSummarySkeleton';
import { OrderReceiptProductCardSkeleton } from './skeleton/OrderReceiptProductCardSkeleton';

/** Holds the place of an order while it loads. It does not move the page's header: the order's own list may lie under it. */
export const OrderSkeleton = () => (
  <ScrollView testID="orderSkeleton" aria-busy contentContainerStyle={[COLUMN, cls('gutter-h')]}>
    <OrderReceiptHeaderSkeleton />
    <SectionTitle />
    {[0, 1, 2, 3].map((row) => (
      <Fragment key={row}>
        {row > 0 && <VerticalDividerLine />}
        <OrderReceiptProductCardSkeleton />
      </Fragment>
    ))}
    <SectionTitle />
    <OrderReceiptPaymentSummarySkeleton />
  </ScrollView>
);

const SectionTitle = () => <SkeletonBlock width="30%" height={24} style={cls('mt4')} />;
