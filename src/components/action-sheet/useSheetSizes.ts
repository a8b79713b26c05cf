import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LEAST_VIEW } from '../../platform/useIsKeyboardShown';
import { useKeyboardHeight } from '../../platform/useKeyboardHeight';
import { useFullHeight } from '../layout/useFullHeight';
import { whileShown } from '../screen/whileShown';
import { useFoot } from '../toast/feet';
import { cardHeight, FULL_TOP_PADDING, smallPosition } from './sheetMotion';

interface SheetShape {
  header: ReactNode;
  footer: ReactNode;
  openFull: boolean;
  smallHeight: number | undefined;
  hasGrabBar: boolean;
}

/** Measures the parts of a sheet, and says where it opens. */
export function useSheetSizes({ header, footer, ...shape }: SheetShape) {
  const height = useFullHeight();
  const covered = useKeyboardHeight();
  // Browsers leave out what their keyboard covers. Where too little is left, the sheet lies under it.
  const isLow = Platform.OS === 'web' && height < LEAST_VIEW;
  const keyboardHeight = isLow ? 0 : covered;
  const insets = useSafeAreaInsets();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState<number>();
  /** Content that has gone counts as none, content that is still to come as unknown. */
  const changeContentHeight = (height: number) =>
    setContentHeight((before) => (height || before !== undefined ? height : undefined));

  // The content of iOS makes room by itself.
  const closed = height + (isLow ? covered : 0) - (Platform.OS === 'android' ? covered : 0);
  const small = smallPosition({
    ...shape,
    closed,
    insets,
    content: contentHeight,
    header: header ? headerHeight : 0,
    footer: footer ? footerHeight : 0,
  });
  const card = { top: insets.top + FULL_TOP_PADDING, height: cardHeight(closed, insets.top) };
  useFoot(card.height - small);
  return {
    closed,
    small,
    card,
    keyboardHeight,
    /** Below the last row, for what lies over it. */
    room: (footer && footerHeight) || insets.bottom || 16,
    onHeaderLayout: heightInto(setHeaderHeight),
    onFooterLayout: heightInto(setFooterHeight),
    onContentLayout: heightInto(changeContentHeight),
  };
}

const heightInto = (set: (height: number) => void) => whileShown(({ height }) => set(height));
