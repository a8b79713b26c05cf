import { View } from 'react-native';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { ORDER_LIST_ITEM } from '../parts/receiptTestIds';
import { CARD } from './CARD';

/** The left panel of a card: the store, the total and the number of items. */
export const OrderFigures = ({
  order: { circular_image_url, total, status, item_count = 0 },
}: {
  order: OrderRecord;
}) => (
  <View aria-hidden pointerEvents="none" style={CARD.left}>
    <Image
      url={circular_image_url ?? ''}
      style={[cls('br4'), { width: CARD.logoSize, height: CARD.logoSize }]}
    />
    {!!total && <Figure caption={TEXT.TOTAL} value={currencyFormat(total)} />}
    <Figure
      caption={TEXT.ORDER_CONSTANTS_ITEM_COUNT}
      value={item_count}
      testID={format(ORDER_LIST_ITEM.ITEM_COUNT, status, item_count)}
    />
  </View>
);

const Figure = ({
  caption,
  value,
  testID,
}: {
  caption: string;
  value: string | number;
  testID?: string;
}) => (
  <View style={cls('aic mt2')}>
    <Text style={cls('f_b3 GREY_6')}>{caption}</Text>
    <Text testID={testID} style={cls('f_c2 GREY_9')}>
      {value}
    </Text>
  </View>
);
