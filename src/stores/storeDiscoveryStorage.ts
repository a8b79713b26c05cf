import { storedRecord } from '../platform/storedRecord';

const record = storedRecord('STORE_DISCOVERY_STORAGE_KEY', { viewedStoreIds: [] as number[] });

/** The stores that the customer was told of, or need not be told of. */
export const storeDiscoveryStorage = {
  getViewedStoreIds: async () => (await record.read()).viewedStoreIds,
  addViewedStoreIds: async (ids: number[]) => {
    const { viewedStoreIds } = await record.read();
    await record.write({ viewedStoreIds: [...new Set([...viewedStoreIds, ...ids])] });
  },
  clear: () => record.write({ viewedStoreIds: [] }),
};
