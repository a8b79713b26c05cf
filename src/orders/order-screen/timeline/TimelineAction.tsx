import { useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PrimaryButton } from '../../../components/buttons/PrimaryButton';
import { cls } from '../../../components/theme/classes';
import { ORDER_STATUS } from '../../../config/constants';
import { NavigationService } from '../../../navigation/NavigationService';
import { crashReporter } from '../../../platform/stand-ins/crashReporter';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { getName } from '../../../user/userSelectors';
import { messageShopper } from '../../messaging/messageShopper';
import type { OrderRecord } from '../../OrderRecord';
import { useShopper } from '../../shopper/useShopper';

interface TimelineActionProps {
  order: OrderRecord;
  window: string;
}

/** How an order can be changed now: by a text to its shopper, by editing it, or not at all. */
export function TimelineAction(props: TimelineActionProps) {
  const { id, status, editable, mask_phone_number } = props.order;
  const isWithShopper = status === ORDER_STATUS.SHOPPING || status === ORDER_STATUS.PROCESSED;
  if (isWithShopper && mask_phone_number) return <MessageButton {...props} />;
  if (!editable) return null;
  return (
    <PrimaryButton
      compact
      text={TEXT.EDIT_ITEMS}
      onPress={() => NavigationService.push('OrderDetails', { orderId: id })}
      style={BUTTON}
    />
  );
}

function MessageButton({ order, window }: TimelineActionProps) {
  const memberName = useSelector(getName);
  const shopper = useShopper(order);
  const message = () =>
    messageShopper(order, {
      driverFirstName: shopper.firstName ?? TEXT.MEMBER_INTRO_NAMELESS_SHOPPER,
      memberFirstName: memberName.split(' ')[0]!,
      window,
      storeName: order.store?.name ?? '',
    }).catch((error) => crashReporter.notify(error));
  return (
    <PrimaryButton
      compact
      type={BUTTON_VARIANTS.TERTIARY}
      text={format(TEXT.MESSAGE_SHOPPER, shopper.nameInSentence)}
      onPress={() => void message()}
      style={BUTTON}
    />
  );
}

const BUTTON = cls('mv3 ph2');
