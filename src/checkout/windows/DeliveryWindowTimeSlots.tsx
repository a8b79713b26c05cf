import { type ReactNode, use, useRef } from 'react';
import { useSelector } from 'react-redux';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { QUICK_CHANGE } from '../../components/layout/quickChange';
import { FlatList, type ListHandle, rowsOf } from '../../components/lists/FlatList';
import { type ItemImpression, WithImpressions } from '../../components/lists/WithImpressions';
import { TabContext } from '../../components/paging-tabs/TabContext';
import { getUseLargerDeliveryWindows } from '../../user/featureTogglesSelectors';
import type { TimeSlot, TimeSlotDay } from '../TimeSlot';
import { DeliveryWindowTimeSlot } from './DeliveryWindowTimeSlot';
import { EarlyDeliverySwitch } from './EarlyDeliverySwitch';
import { isEarlyTimeSlot } from './isEarlyTimeSlot';
import { useChosenInView } from './useChosenInView';

/** The screen keeps what is chosen. */
export interface WindowChoice {
  selectedTimeSlot?: TimeSlot | null;
  onTimeSlotSelected: (slot: TimeSlot, indexInDay: number) => void;
  earlyDelivery?: boolean;
  /** Also called at every choice of a window, since an early one turns the switch off. */
  setEarlyDelivery?: (isOn: boolean) => void;
  isPickUp?: boolean;
  hideEarlyDelivery?: boolean;
  onItemImpression?: (impression: ItemImpression<TimeSlot>) => void;
}

const Windows = WithImpressions(FlatList, {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 500,
});

/** The windows of one day. A `warning` stands under the chosen one. */
export function DeliveryWindowTimeSlots({
  day,
  dayIndex,
  warning,
  selectedTimeSlot,
  onTimeSlotSelected,
  earlyDelivery = false,
  setEarlyDelivery = NOOP,
  isPickUp = false,
  hideEarlyDelivery = false,
  onItemImpression,
}: WindowChoice & { day: TimeSlotDay; dayIndex: number; warning?: ReactNode }) {
  const list = useRef<ListHandle<TimeSlot>>(null);
  const isInView = use(TabContext).activeTab === dayIndex;
  const areWide = useSelector(getUseLargerDeliveryWindows);
  const offersEarly = !isPickUp && !hideEarlyDelivery && !areWide;
  const chosen = day.timeSlots.findIndex(
    ({ time_slot_id }) => time_slot_id === selectedTimeSlot?.time_slot_id,
  );
  const keepInView = useChosenInView(list, chosen, !!warning);

  function choose(slot: TimeSlot, index: number) {
    if (index !== chosen) animateNextLayout(rowsOf(list.current), QUICK_CHANGE);
    // The switch leaves a row above, and the list moves up by it: it comes to lie under the finger.
    if (chosen >= 0 && chosen < index) expectStrayTap();
    onTimeSlotSelected(slot, index);
    setEarlyDelivery(earlyDelivery && !isEarlyTimeSlot(slot));
  }

  return (
    <Windows
      {...keepInView}
      ref={list}
      data={day.timeSlots}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: slot, index }) => (
        <DeliveryWindowTimeSlot
          slot={slot}
          isChosen={index === chosen}
          onPress={() => choose(slot, index)}
        >
          {index === chosen && warning}
          {index === chosen && offersEarly && slot.available && !isEarlyTimeSlot(slot) && (
            <EarlyDeliverySwitch
              date={slot.date}
              isOn={earlyDelivery}
              onChange={setEarlyDelivery}
            />
          )}
        </DeliveryWindowTimeSlot>
      )}
      initialNumToRender={isInView ? day.timeSlots.length : undefined}
      onItemImpression={onItemImpression}
      preventAnalytics={!isInView}
    />
  );
}
