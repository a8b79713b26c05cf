import { Children, type ReactNode, use } from 'react';
import { Pager, PagerPage } from '../pager/Pager';
import { FULL_PAGE } from '../pager/paging';
import { TabChildContext, TabContext } from './TabContext';

/** The pages of a `TabContextProvider`, one for each child. */
export function PagingTabs({
  scrollEnabled,
  children,
}: {
  scrollEnabled?: boolean;
  children: ReactNode;
}) {
  const tabs = use(TabContext);
  return (
    <Pager
      scroller={tabs.scrollViewRef}
      pagesScrolled={tabs.pagesScrolled}
      offset={tabs.scrollPosition}
      width={tabs.pageWidth}
      onWidthChange={tabs.setPageWidth}
      page={tabs.activeTab}
      onPageChange={tabs.setActiveTab}
      scrollEnabled={scrollEnabled}
    >
      {Children.toArray(children).map((page, i) => (
        <PagerPage key={i} width={tabs.pageWidth} isInView={i === tabs.activeTab} style={FULL_PAGE}>
          <TabChildContext value={i}>{page}</TabChildContext>
        </PagerPage>
      ))}
    </Pager>
  );
}
