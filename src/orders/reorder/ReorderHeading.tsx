import { View } from 'react-native';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { getLabelParts } from '../record/getOrderLabel';

export function ReorderHeading({ order, hasChanged }: { order: OrderRecord; hasChanged: boolean }) {
  const { when } = getLabelParts(order);
  return (
    <View style={cls('gutter-h pb2 bg-WHITE')}>
      <Heading level={1} style={cls('f_ft1 mb2')}>
        {TEXT.REORDER}
      </Heading>
      <Text style={cls('f_b2 GREY_6')}>
        {TEXT.REVIEW_YOUR_ITEMS_TITLE}
        {!!when && (
          <Text style={cls('f_c2 BLACK')}>{format(TEXT.REVIEW_YOUR_ITEMS_TITLE_DATE, when)}</Text>
        )}
        {'order. '}
        {hasChanged && TEXT.REVIEW_YOUR_ITEMS_SUBTITLE}
      </Text>
    </View>
  );
}
