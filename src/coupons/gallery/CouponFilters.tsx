import { useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TextFilterChip } from '../../catalog/TextFilterChip';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { QUICK_CHANGE } from '../../components/layout/quickChange';
import { type ListHandle, rowsOf } from '../../components/lists/FlatList';
import { SidewaysList } from '../../components/lists/SidewaysList';
import { cls } from '../../components/theme/classes';
import type { CouponFacet } from './couponSearch';

interface CouponFiltersProps {
  facets: CouponFacet[];
  /** While there is one, it is the only chip. */
  activeFacet?: CouponFacet;
  selectFilter: (facet: CouponFacet) => void;
  searching: boolean;
  style?: StyleProp<ViewStyle>;
}
/** Where each band of window widths begins. In another band the row is laid out anew. */
const BANDS = [450, 768, 1201];

/** The categories of the coupons, as a row of chips. */
export function CouponFilters(props: CouponFiltersProps) {
  const { facets, activeFacet, selectFilter, searching, style } = props;
  const { width } = useWindowDimensions();
  const list = useRef<ListHandle<CouponFacet>>(null);

  // One render behind: the animation must see the chips before they change.
  const [shown, setShown] = useState({ facets, activeFacet });
  useEffectWithPrevious(
    (formerFacets) => {
      if (!formerFacets || searching) return;
      animateNextLayout(rowsOf(list.current), QUICK_CHANGE);
      setShown({ facets, activeFacet });
      list.current?.scrollToOffset({ offset: 0, animated: false });
    },
    [facets, activeFacet, searching],
  );

  return (
    <View style={[cls('jcc'), { minHeight: 40 }, style]}>
      <SidewaysList
        key={BANDS.filter((least) => width >= least).length}
        ref={list}
        data={shown.activeFacet ? [shown.activeFacet] : shown.facets}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <TextFilterChip
            filter={item}
            isActive={item === shown.activeFacet}
            onPress={selectFilter}
          />
        )}
        initialNumToRender={5}
        windowSize={11}
        removeClippedSubviews={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={cls('pv1 pl3 pr2')}
      />
    </View>
  );
}
const keyOf = ({ name, id }: CouponFacet) => `${name}-${id}`;
