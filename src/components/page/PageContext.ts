import { createContext, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/** What a page's header and its scrollable share. It never changes, so that neither draws because of the other. */
export const PageContext = createContext({
  /** How far the page is scrolled, in points; negative while it is pulled down beyond its top. */
  scrollAnimatedValue: makeMutable(0) as SharedValue<number>,
  /** Keeps header, content and footer of a page in one column, where a window is wider than lines should be. */
  columnStyle: undefined as (ViewStyle & { maxWidth: number }) | undefined,
  /** Fills the place at the top of the scrolling content, where the large title goes. */
  setSubheader: (_subheader: ReactNode) => {},
  setHasFooter: (_hasFooter: boolean) => {},
});
PageContext.displayName = 'PageContext';

/** The width of that column with its gutters. */
export const COLUMN_WIDTH = 720;
/** Also for the parts of a wide page that stay this narrow all the same. */
export const COLUMN = { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' } as const;
/** For grids and shelves, which even the widest window must not stretch further. */
export const WIDE_COLUMN = { ...COLUMN, maxWidth: 1200 } as const;

/** What lies at either end of the scrolling content. */
export const ContentEndsContext = createContext({
  subheader: null as ReactNode,
  /** A footer keeps clear of the system's own bar; without one the content has to. */
  hasFooter: false,
});
