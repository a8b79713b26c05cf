import { View } from 'react-native';
import { queryBuilder } from '../../catalog/queryBuilder';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';

export function AddToOrderButton({
  order,
  isUpdating,
}: {
  order: OrderRecord;
  isUpdating: boolean;
}) {
  const search = () =>
    NavigationService.navigate('OrderSearch', {
      query: queryBuilder().value(),
      autoFocus: true,
      startingNewSearch: true,
      placeholder: format(TEXT.SEARCH, order.store?.name || order.store_name || '').trim(),
    });
  return (
    <View style={cls('gutter-h pv2')}>
      <PrimaryButton
        type="tertiary"
        text={TEXT.ADD_TO_ORDER}
        isInProgress={isUpdating}
        onPress={search}
      />
    </View>
  );
}

export const EditingClosed = () => (
  <View accessible style={cls('mh3 mv2 gutter br2 bg-GREY_1')}>
    <Text style={cls('f_c2 GREY_9')}>{TEXT.EDITING_CLOSED_TITLE}</Text>
    <Text style={cls('mt1 f_b2 GREY_9')}>{TEXT.EDITING_CLOSED_BODY}</Text>
  </View>
);
