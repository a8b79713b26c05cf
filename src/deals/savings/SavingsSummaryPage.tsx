import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SAVINGS_EVENTS } from '../../analytics/vocabulary';
import { setFocus } from '../../components/accessibility/setFocus';
import { PillButton } from '../../components/buttons/PillButton';
import { ICONS } from '../../components/icons/ICONS';
import { type ScrollHandle, ScrollView } from '../../components/lists/ScrollView';
import { HeaderIconButton } from '../../components/page-header/HeaderButton';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { cls } from '../../components/theme/classes';
import { HEADER_HEIGHT } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { isMotionReduced } from '../../platform/isMotionReduced';
import { TEXT } from '../../text/TEXT';
import { DealsPlaceholder } from '../DealsPlaceholder';
import { useSavingsHistoryQuery } from '../useSavingsHistoryQuery';
import type { SavingsHistory } from './formatSavingsHistory';
import { MoneySaved } from './MoneySaved';
import { usePartHeight } from './summaryStyles';
import { TimeSaved } from './TimeSaved';

/** Celebrates what the customer has saved: first the money, below it the time. */
export function SavingsSummaryPage({ closeModal }: { closeModal?: () => void }) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'SavingsSummary'>>();
  const { data, isFetching, refetch } = useSavingsHistoryQuery();
  const insets = useSafeAreaInsets();
  const { top, bottom } = closeModal ? { top: 0, bottom: 0 } : insets;
  const partHeight = usePartHeight();
  const followScroll = useStatusBarOverPurple();
  useTrackViewed(data);

  const page = useRef<ScrollHandle>(null);
  const timeBlock = useRef<View>(null);
  const showTime = () => {
    page.current?.scrollToEnd({ animated: !isMotionReduced() });
    setFocus(timeBlock);
  };
  const hasOpenedAtTime = useRef(false);
  const openAtTime = () => {
    if (!params?.goToTimeSaved || hasOpenedAtTime.current) return;
    hasOpenedAtTime.current = true;
    showTime();
  };
  const close = closeModal ?? (() => navigation.goBack());

  return (
    <ScrollView
      ref={page}
      onScroll={followScroll}
      onScrollEndDrag={followScroll}
      style={cls('flx-i bg-WHITE')}
      contentContainerStyle={cls('flx-g-1')}
    >
      <HeaderIconButton
        iconName={ICONS.CLOSE}
        accessibilityLabel="close savings summary"
        onPress={close}
        style={[cls('absolute right-0'), { top, height: HEADER_HEIGHT, zIndex: 1 }]}
      />
      {data ? (
        <View onLayout={openAtTime}>
          <MoneySaved cost={data.formattedCostSavings} onNext={showTime} />
          <View
            style={[cls('jcc'), { minHeight: partHeight, paddingTop: top, paddingBottom: bottom }]}
          >
            <TimeSaved ref={timeBlock} time={data.formattedTimeSavings} />
            <PillButton
              type="secondary"
              text={TEXT.CLOSE}
              onPress={close}
              style={cls('asc mb4 ph3 pv2')}
            />
          </View>
        </View>
      ) : isFetching ? (
        <DealsPlaceholder />
      ) : (
        <View style={{ marginTop: top + HEADER_HEIGHT }}>
          <PageRetryBox onRetry={refetch} />
        </View>
      )}
    </ScrollView>
  );
}

/** On a phone the dark part passes under the status bar, whose letters are light meanwhile. */
function useStatusBarOverPurple() {
  const { height } = useWindowDimensions();
  const setStatusBarColor = useSetStatusBarColor('dark-content', 600);
  if (isTablet) return undefined;
  return ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const { y } = nativeEvent.contentOffset;
    setStatusBarColor(y > 0.43 * height && y < height ? 'light-content' : 'dark-content');
  };
}

function useTrackViewed(history?: SavingsHistory) {
  const isFocused = useIsFocused();
  const dollars = history && Math.floor(history.savingsHistory.total_cost_savings);
  const hours = history?.hours;
  useEffect(() => {
    if (!isFocused || dollars === undefined) return;
    AnalyticsService.track(SAVINGS_EVENTS.LIFETIME_SAVINGS_PAGE_VIEWED, {
      total_dollars_saved: dollars,
      total_time_saved: hours,
    });
  }, [isFocused, dollars, hours]);
}
