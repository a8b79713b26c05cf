import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';

export const refetchCartShelves = () =>
  void queryClient.refetchQueries({ queryKey: [QUERIES.CART_SHELF] });
