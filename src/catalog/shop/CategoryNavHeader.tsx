import { use } from 'react';
import { View } from 'react-native';
import { useMount } from '../../components/hooks/useMount';
import { turnTo } from '../../components/pager/paging';
import { PageMark } from '../../components/paging-tabs/PageMark';
import { TabContext } from '../../components/paging-tabs/TabContext';
import { TabHeader } from '../../components/tabs/TabHeader';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

const TITLES = [TEXT.CATEGORIES, TEXT.CATEGORIES_FEATURED];
/** About as wide as each title. */
const MARK_WIDTHS = TITLES.map((title) => Math.max(7.5 * title.length, 70));

/** The two tabs above the categories, with a mark that moves as the pages do. */
export function CategoryNavHeader() {
  const { activeTab, setActiveTab, pagesScrolled, pageWidth, scrollViewRef } = use(TabContext);
  const scrollToPage = (page: number) => turnTo(scrollViewRef, page * pageWidth);
  // The tabs go with the second page: at a store without one, and while the list of another store loads.
  useMount(() => () => {
    turnTo(scrollViewRef, 0, false);
    pagesScrolled.set(0);
    setActiveTab(0);
  });

  return (
    <>
      <View role="tablist" style={[cls('flx-row'), { height: 44 }]}>
        {TITLES.map((title, index) => (
          <TabHeader
            key={title}
            title={title}
            tabIndex={index}
            isActiveTab={index === activeTab}
            scrollToPage={scrollToPage}
            style={cls('mr0')}
            textStyle={cls(index === activeTab ? 'f_c2' : 'f_b2 GREY_6')}
          />
        ))}
      </View>
      <View style={cls('bg-TEAL_LIGHT')}>
        <PageMark titleWidths={MARK_WIDTHS} pagesScrolled={pagesScrolled} />
      </View>
    </>
  );
}
