import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PillButton } from '../../../components/buttons/PillButton';
import { ICONS } from '../../../components/icons/ICONS';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { ORDER_STATUS } from '../../../config/constants';
import { NavigationService } from '../../../navigation/NavigationService';
import { TEXT } from '../../../text/TEXT';
import type { OrderRecord } from '../../OrderRecord';
import { useRescheduleDeadline } from '../../useRescheduleDeadline';
import { PathRow, StageRow, TimelineRow } from './TimelineRow';

/** The end of the timeline: when the order comes, or can be picked up. */
export function WindowRow({ order }: { order: OrderRecord }) {
  const isReschedulable = !!useRescheduleDeadline(order);
  const window = (
    <Text style={[cls('f_c2 GREY_9'), order.shop_only && cls('mb3'), { flexShrink: 1 }]}>
      {order.time_window}
    </Text>
  );
  if (order.shop_only)
    return (
      <>
        {order.status !== ORDER_STATUS.READY_FOR_PICKUP && <PathRow>{window}</PathRow>}
        <StageRow icon={ICONS.SHOPPING_BAG} text={TEXT.RECEIPT_TITLE_PICKUP_COMPLETE} />
      </>
    );
  return (
    <TimelineRow>
      {window}
      {isReschedulable && (
        <PillButton
          text={TEXT.EDIT}
          type={BUTTON_VARIANTS.TERTIARY}
          onPress={() => NavigationService.push('OrderReschedule', { order })}
          style={cls('ml3')}
        />
      )}
    </TimelineRow>
  );
}
