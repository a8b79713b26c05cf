import type { OrderRecord } from './OrderRecord';

/** The server takes stars for this order. An old rating, which it keeps apart, is not given again. */
export const canRate = ({
  shopper_rating,
  rating,
}: Pick<OrderRecord, 'shopper_rating' | 'rating'>) =>
  (!shopper_rating || !!shopper_rating.rateable) && !rating?.rating;
