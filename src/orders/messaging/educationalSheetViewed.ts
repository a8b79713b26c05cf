import { deviceStorage } from '../../platform/deviceStorage';

/** Holds the ids of the orders whose shopper the customer has begun to text; absent when there are none. */
const EDUCATIONAL_ACTION_SHEET_VIEWED = 'messageEducationalSheetViewed';

async function getEducationalSheetViewedData(): Promise<number[]> {
  return JSON.parse((await deviceStorage.getItem(EDUCATIONAL_ACTION_SHEET_VIEWED)) ?? '[]');
}
const write = (orderIds: number[]) =>
  deviceStorage.setItem(EDUCATIONAL_ACTION_SHEET_VIEWED, JSON.stringify(orderIds));
const deleteAllEducationalSheetViewedData = () =>
  deviceStorage.removeItem(EDUCATIONAL_ACTION_SHEET_VIEWED);

export const getDidViewEducationalActionSheet = async (orderId: number) =>
  (await getEducationalSheetViewedData()).includes(orderId);

export const setEducationalSheetViewedForOrderId = async (orderId: number) =>
  write([...(await getEducationalSheetViewedData()), orderId]);

/** Forgets the orders that are over. */
export async function cleanUpForEducationalSmsSheetViewed(upcomingIds: number[]) {
  const kept = (await getEducationalSheetViewedData()).filter((id) => upcomingIds.includes(id));
  await (kept.length ? write(kept) : deleteAllEducationalSheetViewedData());
}
