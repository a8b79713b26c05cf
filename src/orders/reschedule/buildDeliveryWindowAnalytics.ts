import type { TimeSlot } from '../../checkout/TimeSlot';

export interface WindowInList {
  orderId: number;
  timeSlot: TimeSlot;
  isFirstAvailable: boolean;
  /** Its place among the windows of its day. */
  index: number;
}

export const buildDeliveryWindowAnalytics = (window: WindowInList) => ({
  order_id: window.orderId,
  location: 'order_details',
  time_slot_id: window.timeSlot.time_slot_id,
  first_available_slot: window.isFirstAvailable,
  index: window.index,
  display_type: 'page',
});
