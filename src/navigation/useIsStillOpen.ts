import { useNavigation, useRoute } from '@react-navigation/native';

/** For answers that come late: says whether the calling screen is still shown, or lies below what is. */
export function useIsStillOpen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => Boolean(navigation.getState()?.routes.some((route) => route.key === key));
}
