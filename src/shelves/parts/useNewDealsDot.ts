import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { PRODUCT_SHELF_TYPES } from '../../config/constants';
import { shelfStorageService } from './shelfStorageService';

const NEW_DEALS = PRODUCT_SHELF_TYPES.NEW_DEALS_THIS_WEEK;

/** Whether a shelf has deals that the customer has not looked at, and what marks it as looked at. */
export function useNewDealsDot({ type, metadata }: ShelfRecord) {
  const isNewDeals = type === NEW_DEALS;
  const date = metadata?.date;
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(false);
  /** True from the first mark on: a scroll marks sixty times a second. */
  const isViewed = useRef(false);

  // Again at each return: the same deals may have been seen on another tab.
  useEffect(() => {
    const start = new Date(`${date}T00:00`); // a date that cannot be read is later than nothing
    if (!isNewDeals || !isFocused || start > new Date()) return;
    shelfStorageService.getLastViewedDate(NEW_DEALS).then((last) => {
      isViewed.current = !!last && !(last < start);
      setIsShown(!isViewed.current);
    }, NOOP);
  }, [isNewDeals, isFocused, date]);

  const markViewed = () => {
    if (!isNewDeals || isViewed.current) return;
    isViewed.current = true;
    shelfStorageService.updateLastViewedDate(NEW_DEALS).then(
      () => setIsShown(false),
      () => (isViewed.current = false),
    );
  };
  return [isShown, markViewed] as const;
}
