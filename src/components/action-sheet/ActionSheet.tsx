import { ScrollView, type ScrollViewProps } from '../lists/ScrollView';
import { createWithActionSheetList } from './createWithActionSheetList';
import type { SheetProps } from './SheetProps';

export type ActionSheetProps = SheetProps & Omit<ScrollViewProps, 'ref'>;

/** A bottom sheet that opens as high as its content. */
export const ActionSheet = createWithActionSheetList(ScrollView, false);
