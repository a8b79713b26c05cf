/*
 * Keeps one stored record that maps a shelf type to an ISO date, and turns it back into a Date on
 * reading.
 */
import { storedRecord } from '../../platform/storedRecord';

export const SHELF_STORAGE_KEY = 'SHELF_STORAGE_KEY';

const record = storedRecord(SHELF_STORAGE_KEY, { lastViewedDates: {} as Record<string, string> });

/** When the customer last looked at a shelf of a type. */
export const shelfStorageService = {
  getLastViewedDate: async (type: string) => {
    const moment = (await record.read()).lastViewedDates[type];
    // A type that was never marked gives undefined, not an invalid date.
    return moment ? new Date(moment) : undefined;
  },
  updateLastViewedDate: async (type: string) => {
    // Read first, so that the dates of other types survive the write.
    const stored = await record.read();
    const lastViewedDates = { ...stored.lastViewedDates, [type]: new Date().toISOString() };
    await record.write({ ...stored, lastViewedDates });
  },
};
