import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { openNewSearch } from '../../catalog/openSearch';
import { SearchBar } from '../../catalog/SearchBar';
import { useIsWide } from '../../components/layout/useIsWide';
import { COLUMN } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { SUBHEADER_HEIGHT, useScrollShare, useScrollUpTo } from './useScrollShare';

/** Lies at the top of the list, on the bulge, and fades before it reaches the header. */
export function HomeSearchBar() {
  const { name = '' } = useGroceryStore().store;
  const isWide = useIsWide();
  const gone = useScrollShare(0.2, 0.25);
  const pull = useScrollUpTo(0);
  const motion = useAnimatedStyle(() => ({
    opacity: 1 - gone.get(),
    pointerEvents: gone.get() === 1 ? 'none' : 'auto',
    transform: [{ translateY: pull.get() / 4 }],
  }));
  return (
    <Animated.View
      style={[cls(isWide ? 'jcfe ph6' : 'jcfe ph3'), { minHeight: SUBHEADER_HEIGHT }, motion]}
    >
      <SearchBar
        asButton
        placeholder={format(TEXT.SEARCH, name)}
        style={COLUMN}
        onPress={() => openNewSearch(true)}
      />
    </Animated.View>
  );
}
