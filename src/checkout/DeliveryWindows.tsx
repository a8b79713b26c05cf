import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { groupNamed } from '../components/accessibility/groupNamed';
import { MESSAGE_BOX_VARIANTS, MessageBox } from '../components/feedback/MessageBox';
import { useByClock } from '../components/hooks/useByClock';
import { PagingTab } from '../components/paging-tabs/PagingTab';
import { PagingTabs } from '../components/paging-tabs/PagingTabs';
import { TabContextProvider } from '../components/paging-tabs/TabContext';
import { cls } from '../components/theme/classes';
import { countDaysTo } from '../text/calendarDay';
import { TEXT } from '../text/TEXT';
import type { TimeSlot, TimeSlotDay } from './TimeSlot';
import { DeliveryWindowHeaders } from './windows/DeliveryWindowHeaders';
import { DeliveryWindowTimeSlots, type WindowChoice } from './windows/DeliveryWindowTimeSlots';
import { nameDay } from './windows/nameDay';

interface DeliveryWindowsProps extends WindowChoice {
  deliveryWindows: TimeSlotDay[];
  /** Of the address that the order goes to. */
  timeZone: string | undefined;
  /** When the first of the order's coupons ends. */
  earliestCouponExpiry?: Date | null;
  /** Of every day's page. */
  style?: StyleProp<ViewStyle>;
}

const ROOM_FOR_WARNING = 600;

/** Day tabs, and the windows of each day to choose from. It fills the height that it is given. */
export function DeliveryWindows({
  deliveryWindows: days,
  timeZone,
  earliestCouponExpiry: expiry,
  style,
  ...choice
}: DeliveryWindowsProps) {
  const chosen = choice.selectedTimeSlot;
  const losesCoupon = !!expiry && !!chosen && countDaysTo(chosen.date, timeZone, expiry) > 0;
  const today = useByClock(() => days.find(({ date }) => countDaysTo(date, timeZone) === 0)?.date);
  // At the head of a scrolled list nobody would see the warning: it stays in view, or under the chosen row.
  const isWarningFixed = useWindowDimensions().height >= ROOM_FOR_WARNING;
  return (
    // Pages name themselves once, so other days need other pages, and another today does.
    <TabContextProvider
      key={[today, ...days.map(({ date }) => date)].join()}
      initialTab={dayToOpen(days, chosen)}
    >
      <DeliveryWindowHeaders style={cls('gutter-h pv2')} />
      {losesCoupon && isWarningFixed && <CouponWarning style={cls('mh3 mv2')} />}
      <PagingTabs>
        {days.map((day, index) => {
          const names = nameDay(day.date, day.date === today);
          return (
            <PagingTab key={day.date} {...names}>
              <View
                {...groupNamed(names.accessibilityLabel, 'radiogroup')}
                style={[cls('flx-i'), style]}
              >
                <DeliveryWindowTimeSlots
                  {...choice}
                  day={day}
                  dayIndex={index}
                  warning={
                    losesCoupon && !isWarningFixed && <CouponWarning style={cls('mh3 mb2')} />
                  }
                />
              </View>
            </PagingTab>
          );
        })}
      </PagingTabs>
    </TabContextProvider>
  );
}

function dayToOpen(days: TimeSlotDay[], chosen?: TimeSlot | null) {
  const index = days.findIndex(({ date, timeSlots }) =>
    chosen?.date ? date === chosen.date : timeSlots.some(({ available }) => available),
  );
  return Math.max(0, index);
}

const CouponWarning = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <MessageBox type={MESSAGE_BOX_VARIANTS.ATTENTION} text={TEXT.EXPIRY_WARNING} style={style} />
);
