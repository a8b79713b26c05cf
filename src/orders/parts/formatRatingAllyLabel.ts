import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** A rating as it is spoken: "Shopper Ana Ruiz, Rated 4 out of 5 stars." */
export function formatRatingAllyLabel(rating: number, driver: { name?: string } = {}) {
  const rated = format(TEXT.RATING_RATED_LABEL, rating);
  return driver.name
    ? format(TEXT.RATING_DRIVER_RATING_CONTAINER_LABEL, driver.name, rated)
    : rated;
}
