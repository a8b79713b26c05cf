import { useAddressesQuery } from '../../addresses/useAddressesQuery';
import type { useCart } from '../../cart/useCart';
import { openNewSearch } from '../../catalog/openSearch';
import { EmptyState } from '../../components/feedback/EmptyState';
import { RetryBox } from '../../components/feedback/RetryBox';
import { Spinner } from '../../components/feedback/Spinner';
import { cls } from '../../components/theme/classes';
import emptyCart from '../../images/empty-cart.png';
import { hasFailed } from '../../net/hasFailed';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Stands in place of the cart's lines. Only the server can say that there are none. */
export function NoLines({ cart }: { cart: ReturnType<typeof useCart> }) {
  const { name } = useGroceryStore().store;
  const addresses = useAddressesQuery();
  if (!cart.isLoaded) {
    // Where a customer picks up, and so which cart is theirs, only their address tells.
    const failed = hasFailed(addresses) ? addresses : cart.hasFailed && cart;
    return (
      <>
        {failed && <RetryBox onRetry={failed.refetch} style={cls('ma3')} />}
        {(!failed || failed.isFetching) && <Spinner />}
      </>
    );
  }
  return (
    <EmptyState
      image={emptyCart}
      text={TEXT.SHOPPING_CART_EMPTY}
      subText={name && format(TEXT.SHOPPING_CART_EMPTY_STORE, name)} // perhaps chosen on another device
      actionButtonText={TEXT.SEARCH_NOW}
      actionButtonOnPress={() => openNewSearch(true)}
      actionButtonStyle={cls('min-wp40')}
      style={cls('gutter pb4')}
    />
  );
}
