import { use } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PageContext } from '../../components/page/PageContext';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';

const LIGHT_UP_TO = 69;

/** Light letters over the teal header, dark ones over the white. */
export function useStatusBarOverHeader() {
  const { scrollAnimatedValue } = use(PageContext);
  const setStyle = useSetStatusBarColor('light-content', 500);
  useAnimatedReaction(
    () => (scrollAnimatedValue.get() > LIGHT_UP_TO ? 'dark-content' : 'light-content'),
    (style, before) => {
      if (before && style !== before) scheduleOnRN(setStyle, style);
    },
  );
}
