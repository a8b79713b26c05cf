import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { QUICK_CHANGE } from '../../components/layout/quickChange';
import { SidewaysList } from '../../components/lists/SidewaysList';
import { cls } from '../../components/theme/classes';
import { type FacetItem, isVisualFilter } from '../FacetItem';
import type { SearchQuery } from '../queryBuilder';
import { TextFilterChip } from '../TextFilterChip';
import type { Search } from '../useSearch';
import { chipColumnsAt, chooseChips } from './chooseChips';
import { VisualFilterChip } from './VisualFilterChip';

interface SearchFiltersProps {
  query: SearchQuery;
  search: Search;
  onSelectFilter: (filter: FacetItem, index: number) => void;
}

const keyOf = ({ name, type }: FacetItem) => `${name}-${type}`;

/** The filters of a search as chips: a row, or in a top category that has pictures for them, a grid. */
export function SearchFilters({ query, search, onSelectFilter }: SearchFiltersProps) {
  const columns = chipColumnsAt(useWindowDimensions().width);
  const box = useRef<View>(null);

  // One render behind: the animation must see the chips before they change.
  const offered = chooseChips(search, query.categoryLevel);
  const [chips, setChips] = useState(offered);
  useEffectWithPrevious(
    (formerFacets) => {
      if (!formerFacets) return;
      animateNextLayout(box.current, QUICK_CHANGE);
      setChips(offered);
    },
    [search.facets, search.visualFacets, query.categoryLevel],
  );

  const inGrid = search.visualFacets.length > 0 && query.categoryLevel === 1;
  const renderChip = (chip: FacetItem, index: number) => {
    const props = { filter: chip, onPress: () => onSelectFilter(chip, index) };
    return isVisualFilter(chip) ? (
      <VisualFilterChip {...props} inGrid={inGrid} />
    ) : (
      <TextFilterChip {...props} />
    );
  };
  return (
    <View ref={box} style={cls('bg-WHITE')}>
      {chips.length > 0 &&
        (inGrid ? (
          <View testID="filter-grid" style={cls('flx-row flx-wrap mv1')}>
            {chips.map((chip, index) => (
              <View
                key={keyOf(chip)}
                style={[!isVisualFilter(chip) && cls('pl2 pb2'), { width: `${100 / columns}%` }]}
              >
                {renderChip(chip, index)}
              </View>
            ))}
          </View>
        ) : (
          <SidewaysList
            // Other chips are a new row, which begins at its first.
            key={chips.map(keyOf).join()}
            testID="filter-row"
            data={chips}
            keyExtractor={keyOf}
            renderItem={({ item, index }) => renderChip(item, index)}
            initialNumToRender={5}
            windowSize={11}
            contentContainerStyle={cls('pv1 pl3 pr2')}
          />
        ))}
    </View>
  );
}
