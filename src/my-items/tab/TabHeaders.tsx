import { use, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { COLUMN } from '../../components/page/PageContext';
import { turnTo } from '../../components/pager/paging';
import { MARK_HEIGHT, PageMark } from '../../components/paging-tabs/PageMark';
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

/** The titles of the pages. Each navigation brings new `params`, and moves the pager once. */
export function TabHeaders({ params }: { params: TabRoutes['MyItemsScreen'] }) {
  const { tabs, activeTab, setActiveTab, pageWidth, pagesScrolled, scrollViewRef } =
    use(TabContext);
  const [widths, setWidths] = useState<Record<number, number>>({});
  const titles = tabs.map(({ title = '' }) => title);

  const showPage = (index: number, animated: boolean) =>
    turnTo(scrollViewRef, index * pageWidth, animated);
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
      <View style={[cls('bg-GREY_1 ovh'), LINE]}>
        <View style={COLUMN}>
          {titles.length > 1 && (
            <PageMark
              titleWidths={titles.map((title, index) => widths[index] ?? guessWidth(title))}
              pagesScrolled={pagesScrolled}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const guessWidth = (title: string) => Math.max(7.5 * title.length, 70);
/** As high before the pages have named themselves as after. */
const ROW = { minHeight: 44 };
const LINE = { height: MARK_HEIGHT };
/** On the narrowest phones the longest title needs a little more than its third. */
const OVERHANG = { marginHorizontal: -8 };
