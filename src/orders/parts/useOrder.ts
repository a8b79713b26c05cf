import { useSelector } from 'react-redux';
import { orderEdits } from '../orderEdits';
import type { OrderRecord } from '../OrderRecord';
import { getIsUpdatingOpenOrderProduct, getOrderById } from '../ordersSelectors';

const NO_ORDER: Partial<OrderRecord> = {};

/** An order, and the edits of its lines. What only edits takes `orderEdits`, and is not drawn again. */
export function useOrder(orderId: number | null | undefined) {
  const order = useSelector(getOrderById(orderId)) ?? NO_ORDER;
  const isUpdating = useSelector(getIsUpdatingOpenOrderProduct);
  return { order, isUpdating, ...orderEdits(orderId) };
}
