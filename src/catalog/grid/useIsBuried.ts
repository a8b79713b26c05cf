import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** True while two or more routes of its own navigator lie above the screen. */
export function useIsBuried() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isBuried, setIsBuried] = useState(false);
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        const position = state?.routes.findIndex((route) => route.key === key) ?? -1;
        // A screen on its way out stays as it was.
        if (state && position >= 0) setIsBuried(state.index - position > 1);
      }),
    [navigation, key],
  );
  return isBuried;
}
