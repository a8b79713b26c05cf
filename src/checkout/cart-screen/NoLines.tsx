import type { useCart } from '../../cart/useCart';
import { openNewSearch } from '../../catalog/openSearch';
import { EmptyState } from '../../components/feedback/EmptyState';
import { RetryBox } from '../../components/feedback/RetryBox';
import { Spinner } from '../../components/feedback/Spinner';
import { cls } from '../../components/theme/classes';
import emptyCart from '../../images/empty-cart.png';
import { TEXT } from '../../text/TEXT';

/** Stands in place of the cart's lines. Only the server can say that there are none. */
export function NoLines({
  cart: { isLoaded, isError, isFetching, refetch },
}: {
  cart: ReturnType<typeof useCart>;
}) {
  if (!isLoaded)
    return isError && !isFetching ? <RetryBox onRetry={refetch} style={cls('ma3')} /> : <Spinner />;
  return (
    <EmptyState
      image={emptyCart}
      text={TEXT.SHOPPING_CART_EMPTY}
      actionButtonText={TEXT.SEARCH_NOW}
      actionButtonOnPress={() => openNewSearch(true)}
      actionButtonStyle={cls('min-wp40')}
      style={cls('gutter pb4')}
    />
  );
}
