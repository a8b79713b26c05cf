import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { ORDER_STATUS } from '../../../config/constants';
import { useGetPreferredShopper } from '../../../preferences/preferredShopperQueries';
import { isPreferred } from '../../../preferences/PreferredShopperRecord';
import { getDeliveryWindowText } from '../../getDeliveryWindowText';
import { getShopperName } from '../../getShopperName';
import type { OrderRecord } from '../../OrderRecord';
import { isOrderCancelled, isOrderFinished } from '../../orderStatuses';
import { RECEIPT } from '../../receiptTestIds';
import { ShopperImage } from '../../ShopperImage';
import { useOrderTimeZone } from '../../useOrderTimeZone';
import { useShopperProfileQuery } from '../../useShopperProfileQuery';
import { getRemainingStatuses } from './getRemainingStatuses';
import { getStatusText } from './getStatusText';
import { TimelineAction } from './TimelineAction';
import { PathRow, StageRow, TimelineRow } from './TimelineRow';
import { WindowRow } from './WindowRow';

/** Where an order stands, what can be done about it, and what is still to come. */
export function OrderTimeline({
  order,
  style,
}: {
  order: OrderRecord;
  style?: StyleProp<ViewStyle>;
}) {
  const timeZone = useOrderTimeZone(order);
  const { data: profile } = useShopperProfileQuery(order.driver?.id);
  const shopperName = getShopperName(order.driver?.name, profile);
  const window = getDeliveryWindowText(order, timeZone).window ?? order.time_window ?? '';
  const statusText = getStatusText(order, window, profile);
  // The store's picture alone would say nothing.
  if (!statusText && isOrderCancelled(order.status)) return null;
  return (
    <View testID="orderTimeline" style={style}>
      <TimelineRow mark={<StatusImage order={order} shopperName={shopperName} />}>
        <Text numberOfLines={3} style={cls('flx-i f_b1 GREY_9')}>
          {statusText}
        </Text>
      </TimelineRow>
      {!isOrderFinished(order.status) && (
        <>
          <PathRow>
            <TimelineAction order={order} shopperName={shopperName} window={window} />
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
function StatusImage({ order, shopperName }: { order: OrderRecord; shopperName: string }) {
  const { data: pairing } = useGetPreferredShopper(order.driver?.id);
  const showsStore = order.status === ORDER_STATUS.OPEN || isOrderCancelled(order.status);
  const uri = showsStore ? order.store?.circular_image_url : order.driver?.image_url;
  return (
    // A store's picture that failed must not hide that of the shopper who comes later.
    <ShopperImage
      key={uri}
      testID={RECEIPT.STATUS_IMAGE}
      source={{ uri }}
      name={shopperName}
      showBadge={isPreferred(pairing) && !showsStore}
    />
  );
}
