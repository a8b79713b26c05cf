import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { MY_ITEMS_EVENTS } from '../../analytics/vocabulary';
import type { SearchInputHandle } from '../../components/inputs/SearchInput';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { QUICK_CHANGE_IN_STEPS } from '../../components/layout/quickChange';
import { type ListHandle, rowsOf } from '../../components/lists/FlatList';
import { MY_ITEMS_TAB_ROUTES } from '../../config/constants';
import { getHasPurchases } from '../buyAgainSelectors';
import { MyItemsPage } from '../MyItemsPage';
import { BuyAgainList, type Row } from './BuyAgainList';
import { BuyAgainSearchRow } from './BuyAgainSearchRow';
import { useBuyAgainSurvey } from './useBuyAgainSurvey';
import { useRecentPurchases } from './useRecentPurchases';

/** What the customer has bought at this store, to search, to buy again and to tidy up. */
export function BuyAgain() {
  useComponentTrace('BuyAgain');
  useBuyAgainSurvey();
  useRecentPurchases();
  const list = useRef<ListHandle<Row>>(null);
  const field = useRef<SearchInputHandle>(null);
  const [searchText, setSearchText] = useState('');
  const [isEditing, setIsEditing] = useState(false);
  const hasPurchases = useSelector(getHasPurchases);

  const animateNextChange = () => animateNextLayout(rowsOf(list.current), QUICK_CHANGE_IN_STEPS);
  const search = (text: string) => {
    setSearchText(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  const endSearch = () => {
    setSearchText('');
    field.current?.blur();
  };
  const toggleEditing = () => {
    animateNextChange();
    setIsEditing(!isEditing);
  };

  return (
    <MyItemsPage
      title={MY_ITEMS_TAB_ROUTES.BUY_AGAIN}
      tabName={MY_ITEMS_EVENTS.BUY_AGAIN_NAVIGATED_TO}
      list={list}
      onBlur={endSearch}
    >
      {hasPurchases && (
        <BuyAgainSearchRow
          field={field}
          text={searchText}
          onChangeText={search}
          onCancel={endSearch}
          isEditing={isEditing}
          onToggleEditing={toggleEditing}
        />
      )}
      <BuyAgainList
        ref={list}
        searchText={searchText}
        isEditing={isEditing}
        animateNextChange={animateNextChange}
      />
    </MyItemsPage>
  );
}
