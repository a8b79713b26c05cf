import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Takes the calling screen's own route away, whatever was opened above it meanwhile. */
export function useRemoveRoute() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return () => {
    const state = navigation.getState();
    const place = state?.routes.findIndex(({ key }) => key === source) ?? -1;
    if (place > 0) navigation.dispatch({ ...StackActions.pop(), source, target: state!.key });
    else if (place === 0 && navigation.canGoBack()) navigation.goBack();
  };
}
