import { useNavigationState, useRoute } from '@react-navigation/native';
import { useState } from 'react';

/** The route directly below the calling screen, in the same navigator; while the screen moves out, the one that was. */
export function usePreviousRouteName() {
  const { key } = useRoute();
  const below = useNavigationState(({ routes }) => {
    const place = routes.findIndex((route) => route.key === key);
    return place < 0 ? null : routes[place - 1]?.name;
  });
  const [last, setLast] = useState(below);
  if (below === null) return last ?? undefined;
  if (below !== last) setLast(below);
  return below;
}
