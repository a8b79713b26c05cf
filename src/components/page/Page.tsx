import { type NavigationState, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { announce } from '../../platform/accessibility';
import { useSetStatusBarColor } from '../screen/useSetStatusBarColor';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { COLUMN, ContentEndsContext, PageContext, WIDE_COLUMN } from './PageContext';

interface PageProps {
  children: ReactNode;
  testID?: string;
  /** Shows a spinner first: a heavy screen then opens at once. */
  lazy?: boolean;
  /** For grids and shelves, which use more of a wide window than lines of text do. */
  isWide?: boolean;
}

/** The frame of a screen: a header, what scrolls, and perhaps a footer. */
export function Page({ children, testID, lazy = false, isWide = false }: PageProps) {
  useSetStatusBarColor();
  const navigation = useNavigation();
  const scrollAnimatedValue = useSharedValue(0);
  const [subheader, setSubheader] = useState<ReactNode>(null);
  const [hasFooter, setHasFooter] = useState(false);
  const [page] = useState({
    scrollAnimatedValue,
    setSubheader,
    setHasFooter,
    columnStyle: isWide ? WIDE_COLUMN : COLUMN,
  });
  return (
    <PageContext value={page}>
      <ContentEndsContext value={{ subheader, hasFooter }}>
        <View
          testID={testID}
          style={cls('flx-i jcsb layer_0')}
          onAccessibilityEscape={() => goBackAndSayWhere(navigation)}
        >
          {lazy ? <Later>{children}</Later> : children}
        </View>
      </ContentEndsContext>
    </PageContext>
  );
}

interface Navigation {
  getState(): NavigationState | undefined;
  goBack(): void;
}
/** For the screen reader's gesture that leaves a view. */
function goBackAndSayWhere(navigation: Navigation) {
  if (!navigation.getState()!.index) return announce('Unable to navigate back.');
  navigation.goBack();
  const { routes, index } = navigation.getState()!;
  const { name } = routes[index]!;
  announce(`Navigated back to ${name === 'Tabs' ? 'Home' : name}`);
}

function Later({ children }: { children: ReactNode }) {
  const [isNow, setIsNow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsNow(true));
    return () => clearTimeout(timer);
  }, []);
  return isNow ? (
    children
  ) : (
    <View style={cls('flx-i jcc aic layer_0')}>
      <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" />
    </View>
  );
}
