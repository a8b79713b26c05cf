import { use, useEffect, useEffectEvent } from 'react';
import { useCategoryRecommendations } from './useCategoryRecommendations';
import { ProgressiveRevealContext } from './WithProgressiveReveal';

/** What is often bought with the product that was added last. The first answer that holds anything is the screen's last. */
export function useProgressiveReveal() {
  const context = use(ProgressiveRevealContext);
  const { data, isError, refetch } = useCategoryRecommendations(context.productKey);
  const { onShowShelf } = context;
  useEffect(() => {
    if (data?.results.length) onShowShelf();
  }, [data, onShowShelf]);

  // One more of the same product leaves the key as it is, and the cache would not ask by itself.
  const tryAgain = useEffectEvent(() => {
    if (isError) void refetch({ cancelRefetch: false });
  });
  useEffect(() => tryAgain(), [context]);

  return { query: { data, isError }, context };
}
