import type { ComponentType } from 'react';
import { Sheet, type SheetBodyProps } from './Sheet';

/** The sheet around a kind of scrollable: a list that brings its own content, or a scroll view that is given children. */
export function createWithActionSheetList(Scrollable: ComponentType<any>, isList = true) {
  const SheetAround = (props: SheetBodyProps) => (
    <Sheet Scrollable={Scrollable} isList={isList} {...props} />
  );
  SheetAround.displayName = `ActionSheet(${Scrollable.displayName ?? Scrollable.name})`;
  return SheetAround;
}
