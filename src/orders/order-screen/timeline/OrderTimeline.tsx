import { Fragment } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { ORDER_STATUS } from '../../../config/constants';
import type { OrderRecord } from '../../OrderRecord';
import { RECEIPT } from '../../parts/receiptTestIds';
import { useOrderTimeZone } from '../../parts/useOrderTimeZone';
import { getDeliveryWindowText } from '../../record/getDeliveryWindowText';
import { isOrderCancelled, isOrderFinished } from '../../record/orderStatuses';
import { useShopper } from '../../shopper/useShopper';
import { ShopperImage } from '../../ShopperImage';
import { getRemainingStatuses } from './getRemainingStatuses';
import { getStatusText } from './getStatusText';
import { TimelineAction } from './TimelineAction';
import { PathRow, StageRow, TimelineRow } from './TimelineRow';
import { WindowRow } from './WindowRow';

/** Below this width the longer sentences fit their three lines only in smaller type. */
const NARROW_WINDOW = 390;

/** Where an order stands, what can be done about it, and what is still to come. */
export function OrderTimeline({
  order,
  style,
}: {
  order: OrderRecord;
  style?: StyleProp<ViewStyle>;
}) {
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;
  const timeZone = useOrderTimeZone(order);
  const { profile } = useShopper(order);
  const window = getDeliveryWindowText(order, timeZone).window ?? order.time_window ?? '';
  const statusText = getStatusText(order, window, profile);
  // The store's picture alone would say nothing.
  if (!statusText && isOrderCancelled(order.status)) return null;
  return (
    <View testID="orderTimeline" style={style}>
      <TimelineRow mark={<StatusImage order={order} />}>
        <Text numberOfLines={3} style={[cls('flx-i GREY_9'), cls(isNarrow ? 'f_b2' : 'f_b1')]}>
          {statusText}
        </Text>
      </TimelineRow>
      {!isOrderFinished(order.status) && (
        <>
          <PathRow>
            <TimelineAction order={order} window={window} />
          </PathRow>
          {getRemainingStatuses(order).map(
            (stage) =>
              !stage.hideRow && (
                <Fragment key={stage.key}>
                  <StageRow icon={stage.leftIcon} text={stage.text} />
                  {!stage.skipSpacer && <PathRow />}
                </Fragment>
              ),
          )}
          <WindowRow order={order} />
        </>
      )}
    </View>
  );
}

/** The shopper; the store for an order that has none yet, or needs none any more. */
function StatusImage({ order }: { order: OrderRecord }) {
  const { picture } = useShopper(order);
  const showsStore = order.status === ORDER_STATUS.OPEN || isOrderCancelled(order.status);
  const uri = showsStore ? order.store?.circular_image_url : picture.source.uri;
  return (
    // A store's picture that failed must not hide that of the shopper who comes later.
    <ShopperImage
      key={uri}
      testID={RECEIPT.STATUS_IMAGE}
      source={{ uri }}
      name={picture.name}
      showBadge={picture.showBadge && !showsStore}
    />
  );
}
