import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { untilAnswered } from '../net/untilAnswered';
import type { ProductRecord } from '../products/ProductRecord';
import { useShopHere } from '../shopping/useShopHere';
import { productsQuery } from './getZarvoProducts';

/** The record that a page was opened with. Seen at another store it is that store's, and absent until it is known. */
export function useProductHere(opened: ProductRecord | undefined) {
  const { shop } = useShopHere();
  const [openedAt] = useState(shop.store_location_id);
  const isElsewhere = shop.store_location_id !== openedAt;
  const { queryFn, ...query } = productsQuery(opened?.id ? [opened.id] : [], shop);
  const { data, isError } = useQuery({
    ...query,
    queryFn: () => untilAnswered(queryFn),
    enabled: isElsewhere && !!opened?.id && !!shop.store_location_id,
  });
  if (!opened || !isElsewhere) return opened;
  const isMissing = isError || data?.length === 0;
  return isMissing ? { ...opened, outOfStock: true } : data?.[0];
}
