import { type Ref, useCallback } from 'react';

/** One ref for two. It stays the same while they do, else React would take the element away and give it back. */
export const useCombinedRefs = <T>(first?: Ref<T>, second?: Ref<T>) =>
  useCallback(
    (element: T | null) => {
      const detachFirst = attach(first, element);
      const detachSecond = attach(second, element);
      return () => {
        detachFirst();
        detachSecond();
      };
    },
    [first, second],
  );

function attach<T>(ref: Ref<T> | undefined, element: T | null) {
  if (typeof ref === 'function') return ref(element) ?? (() => void ref(null));
  if (ref) ref.current = element;
  return () => {
    if (ref) ref.current = null;
  };
}
