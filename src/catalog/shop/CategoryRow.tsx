import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { RowDivider } from '../../components/layout/RowDivider';
import { useColumnWidth } from '../../components/page/useColumnWidth';
import { cls } from '../../components/theme/classes';

/** Three subcategories fit into a card of this width, with its margins. */
const NARROWEST_COLUMN = 340;

/** How many categories lie side by side: one on a phone. */
export function useCategoryColumns() {
  return Math.max(1, Math.floor(useColumnWidth() / NARROWEST_COLUMN));
}

interface CategoryRowProps {
  columns: number;
  /** Another row lies right above it. */
  follows: boolean;
  children: ReactNode;
}

/** One category under a thin line, or several side by side, each on a card. */
export function CategoryRow({ columns, follows, children }: CategoryRowProps) {
  if (columns === 1)
    return (
      <>
        {follows && <RowDivider />}
        {children}
      </>
    );
  return (
    <View style={cls('flx-row ph2 pt3')}>
      {Children.map(children, (child) => (
        <View style={[cls('ph2'), { width: `${100 / columns}%` }]}>
          <View style={[cls('br3 ovh bg-GREY_05'), { flexGrow: 1 }]}>{child}</View>
        </View>
      ))}
    </View>
  );
}
