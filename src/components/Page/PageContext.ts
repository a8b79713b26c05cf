import { createContext, type ReactNode } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/** What a page's header and its scrollable share. It never changes, so that neither draws because of the other. */
export const PageContext = createContext({
  /** How far the page is scrolled, in points; negative while it is pulled down beyond its top. */
  scrollAnimatedValue: makeMutable(0) as SharedValue<number>,
  /** Fills the place at the top of the scrolling content, where the large title goes. */
  setSubheader: (_subheader: ReactNode) => {},
});
PageContext.displayName = 'PageContext';

export const SubheaderContext = createContext<ReactNode>(null);
