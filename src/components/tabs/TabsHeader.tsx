import { useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { COLUMN_WIDTH } from '../page/PageContext';
import { cls } from '../theme/classes';
import { TabHeader } from './TabHeader';
import { titleRow } from './titleRow';

interface TabsHeaderProps {
  tabs: {
    title: string;
    subtitle: string;
    accessibilityLabel: string;
    tabIndex: number;
    isActiveTab: boolean;
  }[];
  scrollToPage: (index: number) => void;
  pagesScrolled: SharedValue<number>;
  /** Of a page. */
  width: number;
  asSegmentControl: boolean;
}
const GUTTER = 16;
/** The titles, with a mark that moves as the pages do. Where they don't all fit, they move, too. */
export function TabsHeader({
  tabs,
  scrollToPage,
  pagesScrolled,
  width,
  asSegmentControl,
}: TabsHeaderProps) {
  const count = tabs.length;
  const look = asSegmentControl ? SEGMENTS : LINE;
  const { titleWidth, rowWidth, room, offsets } = titleRow(count, width - 2 * GUTTER, look.widest);
  const pages = tabs.map((_, i) => i);
  const row = useAnimatedStyle(() => {
    const translateX = count > 1 ? interpolate(pagesScrolled.get(), pages, offsets, 'clamp') : 0;
    return { transform: [{ translateX }] };
  });
  const mark = useAnimatedStyle(() => ({
    transform: [{ translateX: pagesScrolled.get() * titleWidth }],
  }));
  const window = useRef<View>(null);
  const activeTab = tabs.findIndex((tab) => tab.isActiveTab);
  useEffect(() => {
    // A browser scrolls to a title that is found or focused, but here the row moves by itself.
    if (Platform.OS === 'web' && window.current) Object.assign(window.current, { scrollLeft: 0 });
  }, [activeTab]);
  if (count < 2) return null;

  return (
    <View ref={window} style={[cls('asc'), { width: room }, rowWidth > room && cls('ovh')]}>
      <Animated.View role="tablist" style={[{ height: look.height, width: rowWidth }, row]}>
        <View style={[cls('absolute bottom-0 left-0 right-0 ovh'), look.track]}>
          <Animated.View style={[{ width: `${100 / count}%` }, look.mark, mark]} />
        </View>
        <View style={cls('flx-row flx-i')}>
          {tabs.map((tab) => (
            <TabHeader
              key={tab.tabIndex}
              {...{ ...tab, scrollToPage, asSegmentControl }}
              isLast={tab.tabIndex === count - 1}
              testID={`tab_header_${tab.tabIndex}`}
            />
          ))}
        </View>
      </Animated.View>
    </View>
  );
}

// `widest`: wider titles would look lost in a large window. The line ends where the text of a page's column does.
const LINE = {
  widest: COLUMN_WIDTH - 2 * GUTTER,
  height: 56,
  track: cls('h1 br1 bg-TEAL_LIGHT'),
  mark: cls('h1 br1 bg-TEAL'),
};
const SEGMENTS = {
  widest: 500,
  height: 32,
  track: cls('top-0 layer_0 ba br4 b--GREY_3 bg-GREY_3'),
  mark: cls('hp100 br4 bg-GREY_9'),
};
