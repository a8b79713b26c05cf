import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTrack } from '../../analytics/useTrack';
import { FILTER_EVENTS } from '../../analytics/vocabulary';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { ActionSheetSectionList } from '../../components/action-sheet/ActionSheetSectionList';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { TextButton } from '../../components/buttons/TextButton';
import { RetryBox } from '../../components/feedback/RetryBox';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { useOneShot } from '../../components/hooks/useOneShot';
import { QUICK_CHANGE_IN_STEPS } from '../../components/layout/quickChange';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';
import { TEXT } from '../../text/TEXT';
import { isCategoryFilter } from '../FacetItem';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { useSearch } from '../useSearch';
import { buildSearchFilterAnalytics } from './buildSearchFilterAnalytics';
import { countActiveFilters, type FilterRow, filterSections } from './filterSections';
import { SearchFilterActionSheetFooter } from './SearchFilterActionSheetFooter';
import { SearchFilterActionSheetHeader } from './SearchFilterActionSheetHeader';
import { SearchFilterCheckbox } from './SearchFilterCheckbox';
import { SearchFilterRadioButton } from './SearchFilterRadioButton';
import { SectionTitle } from './SectionTitle';
import { useSectionFolding } from './useSectionFolding';

/** Deals and brands change the search behind the sheet at once. A category is a search of its own. */
export function SearchFilterActionSheet() {
  const { params } = useRoute<RouteProp<Routes, 'SearchFilterActionSheet'>>();
  const track = useTrack();
  const sheet = useRef<ActionSheetHandle>(null);
  const animate = () => sheet.current?.animateNextTransition();
  const { fold, setOpen, expand } = useSectionFolding(animate);
  const [query, setQuery] = useState(params.query);
  const search = useSearch(query);

  // The rows of the former search stay until those of the next have come.
  const [facets, setFacets] = useState(search.facets);
  const hasAnswer = !search.isLoading && !search.isError;
  useEffectWithPrevious(() => {
    if (!hasAnswer || search.facets === facets) return;
    animate();
    setFacets(search.facets);
  }, [hasAnswer, search.facets]);

  const changeQuery = (next: SearchQuery) => {
    setQuery(next);
    params.setQuery(next);
  };
  const closeThen = useOneShot((goOn: () => void) => void sheet.current?.close().then(goOn));
  const leaveSearch = () => closeThen(() => params.goBack());
  const choose = ({ filter, index }: FilterRow) => {
    track(
      FILTER_EVENTS.CLICKED,
      buildSearchFilterAnalytics(filter, index, 'SearchFilterActionSheet'),
    );
    expectStrayTap(); // the row moves up, and the next one comes under the finger
    const next = queryBuilder(query).applyFilter(filter).value();
    if (!isCategoryFilter(filter)) changeQuery(next);
    else if (filter.active) leaveSearch();
    else
      closeThen(() =>
        NavigationService.push('SearchScreen', { query: next, prevCategory: query.category_name }),
      );
  };

  const sections = filterSections(facets, query);
  return (
    <ActionSheetSectionList
      ref={sheet}
      name={TEXT.FILTERS}
      transition={QUICK_CHANGE_IN_STEPS}
      isLoading={search.isLoading && facets.length === 0}
      header={
        <>
          <SearchFilterActionSheetHeader activeFilterCount={countActiveFilters(sections)} />
          {search.isError && <RetryBox onRetry={search.retry} style={cls('mh3 mb2')} />}
        </>
      }
      gradientFooter
      footer={
        <SearchFilterActionSheetFooter
          query={query}
          search={search}
          onPressClear={() => changeQuery(queryBuilder(query).clearFilters().value())}
          onPressView={() => void sheet.current?.close()}
        />
      }
      sections={sections.map(fold)}
      initialNumToRender={24}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section: { key, title, isOpen } }) =>
        title ? (
          <SectionTitle title={title} toggleState={isOpen} onPress={() => setOpen(key, !isOpen)} />
        ) : null
      }
      renderItem={({ item: row, section }) => (
        <>
          {isCategoryFilter(row.filter) ? (
            <SearchFilterRadioButton
              filter={row.filter}
              depth={row.depth}
              queryText={query.query}
              prevCategory={params.prevCategory}
              onSelectFilter={() => choose(row)}
              onParentPressed={leaveSearch}
            />
          ) : (
            <SearchFilterCheckbox filter={row.filter} onSelectFilter={() => choose(row)} />
          )}
          {row === section.lastOfFirst && (
            <TextButton
              text={TEXT.VIEW_MORE}
              accessibilityLabel={format(SEARCH_A11Y.VIEW_MORE_FILTERS, row.filter.type ?? '')}
              style={cls('asfs mh2 ph2 pv3 br2')}
              onPress={() => {
                expectStrayTap(); // the eighth row takes its place
                expand(section.key);
              }}
            />
          )}
        </>
      )}
    />
  );
}
