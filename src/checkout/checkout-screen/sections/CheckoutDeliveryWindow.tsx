import { useByClock } from '../../../components/hooks/useByClock';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { CHECKOUT_TYPE } from '../../../config/constants';
import { useGroceryStore } from '../../../stores/useGroceryStore';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { describeWindow } from '../../describeWindow';
import type { TimeSlot } from '../../TimeSlot';
import { getEarliestDeliveryTime } from '../../windows/getEarliestDeliveryTime';
import { type CheckoutSection, SectionRow } from './SectionRow';

interface CheckoutDeliveryWindowProps {
  timeSlot: TimeSlot | undefined;
  earlyDelivery: boolean;
  timeZone: string | undefined;
  onShow: (section: CheckoutSection) => void;
}

export function CheckoutDeliveryWindow({
  timeSlot,
  earlyDelivery,
  timeZone,
  onShow,
}: CheckoutDeliveryWindowProps) {
  const [title, action] = useGroceryStore().isPickup
    ? [TEXT.VIEW_CHECKOUT_WINDOW_LABEL_PICKUP, TEXT.VIEW_CHECKOUT_WINDOW_EDIT_PICKUP_ARIA]
    : [TEXT.VIEW_CHECKOUT_WINDOW_LABEL, TEXT.VIEW_CHECKOUT_WINDOW_EDIT_ARIA];
  const when = useByClock(() => timeSlot && describeWindow(timeSlot, timeZone));
  const earliest = useByClock(() =>
    timeSlot && earlyDelivery ? getEarliestDeliveryTime(timeSlot.date, timeZone) : undefined,
  );
  const early = earliest && format(TEXT.VIEW_CHECKOUT_EARLY_DELIVERY_TEXT, earliest);
  return (
    <SectionRow
      title={title}
      spoken={[title, when, early, action]}
      onPress={() => onShow(CHECKOUT_TYPE.DELIVERY_WINDOW)}
    >
      {!!when && <Text style={cls('f_b2 GREY_8')}>{when}</Text>}
      {!!early && <Text style={cls('f_b3 GREY_6')}>{early}</Text>}
    </SectionRow>
  );
}
