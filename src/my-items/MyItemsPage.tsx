import { type ReactNode, use } from 'react';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { MY_ITEMS_EVENTS } from '../analytics/vocabulary';
import { PagingTab } from '../components/paging-tabs/PagingTab';
import { TabChildContext, TabContext } from '../components/paging-tabs/TabContext';
import { type TabList, ToTopByTab } from '../navigation/ToTopByTab';

interface MyItemsPageProps {
  /** One of `MY_ITEMS_TAB_ROUTES`: links name the page by it. */
  title: string;
  /** What analytics calls the page. */
  tabName: string;
  /** Goes back to its top when the tab's button is pressed while this page is shown. */
  list: TabList;
  /** The pager has moved on. */
  onBlur?: () => void;
  children: ReactNode;
}

/** One of the pages of "My Items". */
export function MyItemsPage({ title, tabName, list, onBlur, children }: MyItemsPageProps) {
  const isInView = use(TabContext).activeTab === use(TabChildContext);
  const track = () =>
    AnalyticsService.track(MY_ITEMS_EVENTS.MY_ITEMS_TAB_SELECTED, { tab_name: tabName });
  return (
    <PagingTab title={title} onFocus={track} onBlur={onBlur}>
      <ToTopByTab list={list} isInView={isInView} />
      {children}
    </PagingTab>
  );
}
