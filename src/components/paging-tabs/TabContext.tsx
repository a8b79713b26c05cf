import { createContext, type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';
import type Animated from 'react-native-reanimated';
import {
  type AnimatedRef,
  type SharedValue,
  useAnimatedRef,
  useSharedValue,
} from 'react-native-reanimated';
import { WINDOW } from '../../config/WINDOW';

/** What a page says of itself to the header. */
export interface RegisteredTab {
  title?: string;
  subtitle?: string;
  accessibilityLabel?: string;
  [property: string]: unknown;
}

interface TabContextValue {
  /** Empty until the pages have been shown. */
  tabs: RegisteredTab[];
  setTabs: Dispatch<SetStateAction<RegisteredTab[]>>;
  /** The page nearest to the scroll position. `PagingTabs` keeps it. */
  activeTab: number;
  setActiveTab: Dispatch<SetStateAction<number>>;
  /** How far the pages are scrolled, in points and in pages. */
  scrollPosition: SharedValue<number>;
  pagesScrolled: SharedValue<number>;
  scrollViewRef: AnimatedRef<Animated.ScrollView>;
  /** The page `i` begins at `i` times this. */
  pageWidth: number;
  setPageWidth: Dispatch<SetStateAction<number>>;
}

export const TabContext = createContext({} as TabContextValue);
TabContext.displayName = 'TabContext';

/** The index of the page that reads it. */
export const TabChildContext = createContext(0);
TabChildContext.displayName = 'TabChildContext';

/** Holds paging tabs and, anywhere inside, the screen's own header for them. */
export function TabContextProvider({
  initialTab = 0,
  children,
}: {
  initialTab?: number;
  children: ReactNode;
}) {
  const [tabs, setTabs] = useState<RegisteredTab[]>([]);
  const [activeTab, setActiveTab] = useState(initialTab);
  const [pageWidth, setPageWidth] = useState(WINDOW.WIDTH);
  const scrollPosition = useSharedValue(initialTab * WINDOW.WIDTH);
  const pagesScrolled = useSharedValue(initialTab);
  const scrollViewRef = useAnimatedRef<Animated.ScrollView>();
  return (
    <TabContext
      value={{
        tabs,
        setTabs,
        activeTab,
        setActiveTab,
        scrollPosition,
        pagesScrolled,
        scrollViewRef,
        pageWidth,
        setPageWidth,
      }}
    >
      {children}
    </TabContext>
  );
}
