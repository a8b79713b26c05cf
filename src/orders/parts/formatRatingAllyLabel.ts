import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** A rating as it is spoken: "Shopper Annie R., Rated 4 out of 5 stars." */
export function formatRatingAllyLabel(rating: number, shopperName?: string) {
  const rated = format(TEXT.RATING_RATED_LABEL, rating);
  return shopperName
    ? format(TEXT.RATING_DRIVER_RATING_CONTAINER_LABEL, shopperName, rated)
    : rated;
}
