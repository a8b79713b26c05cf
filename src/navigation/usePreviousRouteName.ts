import { useNavigationState, useRoute } from '@react-navigation/native';

/** The route directly below the calling screen, in the same navigator. */
export function usePreviousRouteName() {
  const { key } = useRoute();
  return useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name,
  );
}
