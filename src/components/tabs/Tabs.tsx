import {
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { WINDOW } from '../../config/WINDOW';
import { Pager, PagerPage } from '../pager/Pager';
import { FULL_PAGE, turnTo } from '../pager/paging';
import { cls } from '../theme/classes';
import type { TabProps } from './Tab';
import { TabsHeader } from './TabsHeader';

interface TabsProps {
  ref?: Ref<{ scrollToPage: (index: number) => void; getActiveTab: () => number }>;
  /** Each takes the properties of `Tab`; what is missing is left out. */
  children?: ReactNode;
  /** The titles lie on a pill and not on a line. */
  asSegmentControl?: boolean;
  defaultTab?: number;
  /** With a `flex` or `height` the pages fill it. Else the tabs are as high as the page in view. */
  style?: StyleProp<ViewStyle>;
}

/** Pages to swipe through, under a row of their titles. */
export function Tabs({
  ref,
  children,
  asSegmentControl = false,
  defaultTab = 0,
  style,
}: TabsProps) {
  const pages = Children.toArray(children).filter((page) => isValidElement<TabProps>(page));
  const [width, setWidth] = useState(WINDOW.WIDTH);
  const [activeTab, setActiveTab] = useState(defaultTab);
  const [heights, setHeights] = useState<Record<number, number>>({});
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const pagesScrolled = useSharedValue(defaultTab);
  const scrollToPage = (index: number) => turnTo(scroller, index * width);
  useImperativeHandle(ref, () => ({ scrollToPage, getActiveTab: () => activeTab }));

  const { flex, flexGrow, height } = StyleSheet.flatten(style) ?? {};
  const isFilled = !!(flex ?? flexGrow ?? height);
  if (!pages.length) return <View style={style} />;
  return (
    <View style={style}>
      <TabsHeader
        tabs={pages.map(({ props: { title = '', subtitle = '', accessibilityLabel = '' } }, i) => ({
          title,
          subtitle,
          accessibilityLabel,
          tabIndex: i,
          isActiveTab: i === activeTab,
        }))}
        {...{ scrollToPage, pagesScrolled, width, asSegmentControl }}
      />
      <Pager
        {...{ scroller, pagesScrolled, width }}
        onWidthChange={setWidth}
        page={activeTab}
        onPageChange={setActiveTab}
        style={isFilled ? cls('flx-i') : { flexGrow: 0, height: heights[activeTab] }}
      >
        {pages.map((page, i) => (
          <PagerPage
            key={page.key}
            width={width}
            isInView={i === activeTab}
            style={isFilled ? FULL_PAGE : cls('asfs')}
            onLayout={(pageHeight) => setHeights((known) => ({ ...known, [i]: pageHeight }))}
          >
            {cloneElement(page, { isActiveTab: i === activeTab })}
          </PagerPage>
        ))}
      </Pager>
    </View>
  );
}
