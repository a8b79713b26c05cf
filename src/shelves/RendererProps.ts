import type { StyleProp, ViewStyle } from 'react-native';
import type { ShelfRecord } from '../catalog/ShelfRecord';

/** What a screen hands to whatever draws one of its shelves. */
export interface RendererProps {
  shelf: ShelfRecord;
  /** Until the screen's list has seen the shelf. */
  preventAnalytics?: boolean;
  /** "View all" of a category opens the search inside the Shop tab. */
  targetShopTab?: boolean;
  isLandingPage?: boolean;
  /** The gaps around the shelf. They belong to it, so that one with nothing to draw takes no room. */
  style?: StyleProp<ViewStyle>;
}
