import { View, type ViewProps } from 'react-native';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';

interface PagerProps extends ViewProps {
  /** Counted from 1. */
  currentPage: number;
  numOfPages?: number;
}

/** A dot for each page. */
export const Pager = ({ currentPage, numOfPages = 3, ...props }: PagerProps) => (
  <View aria-hidden {...props} style={[cls('flx-row jcc aic'), props.style]}>
    {Array.from({ length: numOfPages }, (_, i) => (
      <View
        key={i}
        testID={currentPage === i + 1 ? 'activeDot' : 'dot'}
        style={[DOT, { backgroundColor: colorOf(currentPage === i + 1) }]}
      />
    ))}
  </View>
);
const DOT = { width: 12, height: 12, borderRadius: 6, marginHorizontal: 3 };

function colorOf(isActive: boolean) {
  if (isLarkoApp) return isActive ? COLORS.WHITE : applyOpacity(COLORS.WHITE, 40);
  return isActive ? COLORS.PURPLE_DARK : COLORS.GREY_3;
}
