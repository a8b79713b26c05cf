import { use, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { COLUMN, COLUMN_WIDTH } from '../../components/page/PageContext';
import { TabContext } from '../../components/paging-tabs/TabContext';
import { whileShown } from '../../components/screen/whileShown';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { RING_INSIDE } from '../../components/theme/RING_INSIDE';
import type { TabRoutes } from '../../navigation/routes';
import { isMotionReduced } from '../../platform/isMotionReduced';
import { Platform } from '../../platform/Platform';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { TabIndicator } from './TabIndicator';

/** The titles of the pages. Each navigation brings new `params`, and moves the pager once. */
export function TabHeaders({ params }: { params: TabRoutes['MyItemsScreen'] }) {
  const { tabs, activeTab, setActiveTab, pageWidth, pagesScrolled, scrollViewRef } =
    use(TabContext);
  const [widths, setWidths] = useState<Record<number, number>>({});
  const titles = tabs.map(({ title = '' }) => title);

  const showPage = (index: number, animated: boolean) =>
    scrollViewRef.current?.scrollTo({ x: index * pageWidth, animated });
  const choose = (index: number) => {
    // A page that is only passed on the way would count as chosen. While the pager moves, though,
    // browsers add to a jump what they have yet to report of that move.
    const isFar = Math.abs(index - pagesScrolled.get()) > 2 - 1 / pageWidth;
    showPage(index, !isFar && !isMotionReduced());
  };

  const showAskedPage = useEffectEvent((title: string) => {
    const index = titles.indexOf(title);
    if (index < 0) return;
    setActiveTab(index); // a pager that is still covered goes there when it shows
    showPage(index, false);
  });
  useEffect(() => {
    if (params?.initialTab) showAskedPage(params.initialTab);
  }, [params]);

  return (
    <View>
      <View role="tablist" style={[cls('flx-row'), COLUMN, ROW]}>
        {titles.map((title, index) => (
          <Touchable
            key={title}
            role="tab"
            selected={index === activeTab}
            tabIndex={Platform.OS === 'web' && index !== activeTab ? -1 : undefined} // arrow keys lead there
            aria-label={format(TEXT.TAB_COMPONENT_HEADER_ARIA_LABEL, title)}
            style={[cls('flx-i aic jcc br2'), RING_INSIDE]}
            onPress={() => choose(index)}
          >
            <Text
              style={[cls(index === activeTab ? 'tc f_c3 GREY_9' : 'tc f_b3 GREY_6'), OVERHANG]}
              onLayout={whileShown(({ width }) =>
                setWidths((known) => ({ ...known, [index]: 1.06 * width })),
              )}
            >
              {title}
            </Text>
          </Touchable>
        ))}
      </View>
      <TabIndicator
        rowWidth={Math.min(pageWidth, COLUMN_WIDTH)}
        titleWidths={titles.map((title, index) => widths[index] ?? guessWidth(title))}
        pagesScrolled={pagesScrolled}
      />
    </View>
  );
}

const guessWidth = (title: string) => Math.max(7.5 * title.length, 70);
/** As high before the pages have named themselves as after. */
const ROW = { minHeight: 44 };
/** On the narrowest phones the longest title needs a little more than its third. */
const OVERHANG = { marginHorizontal: -8 };
