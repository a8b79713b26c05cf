import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../../components/feedback/MessageBox';
import { useByClock } from '../../../components/hooks/useByClock';
import { cls } from '../../../components/theme/classes';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { wallClock } from '../../../text/wallClock';
import type { OrderRecord } from '../../OrderRecord';
import { RECEIPT } from '../../parts/receiptTestIds';
import { useOrderTimeZone } from '../../parts/useOrderTimeZone';
import { getDeliveryWindowText } from '../../record/getDeliveryWindowText';
import { useRescheduleDeadline } from '../../useRescheduleDeadline';

/** Says where an order was moved to, and how to get another time. */
export function RescheduleWarning({ order }: { order: OrderRecord }) {
  const timeZone = useOrderTimeZone(order);
  const movedTo =
    useByClock(() => getDeliveryWindowText(order, timeZone).rescheduledToText) ?? order.time_window;
  const deadline = wallClock(useRescheduleDeadline(order), timeZone);
  const sentences = [
    movedTo && format(TEXT.RESCHEDULE_TEXT, movedTo),
    deadline
      ? format(TEXT.RESCHEDULE_EDITABLE, `${deadline.time} ${deadline.period}`)
      : TEXT.RESCHEDULE_NOT_EDITABLE,
  ];
  return (
    <MessageBox
      testID={RECEIPT.RESCHEDULE_WARNING_BOX}
      type={MESSAGE_BOX_VARIANTS.ATTENTION}
      text={sentences.filter(Boolean).join(' ')}
      style={cls('mt3')}
    />
  );
}
