import { useRef } from 'react';
import { View } from 'react-native';
import { MY_ITEMS_EVENTS } from '../../analytics/vocabulary';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Touchable } from '../../components/buttons/Touchable';
import { EmptyState } from '../../components/feedback/EmptyState';
import { Spinner } from '../../components/feedback/Spinner';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { RowDivider } from '../../components/layout/RowDivider';
import { FlatList, type ListHandle } from '../../components/lists/FlatList';
import { useRowFocus } from '../../components/lists/useRowFocus';
import { COLUMN } from '../../components/page/PageContext';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { MY_ITEMS_TAB_ROUTES } from '../../config/constants';
import picture from '../../images/special-request.png';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { MyItemsPage } from '../MyItemsPage';
import type { SpecialRequestRecord } from '../SpecialRequestRecord';
import { useSpecialRequests } from '../useSpecialRequests';

/** The page of My Items with all that the customer has asked for, newest first. */
export function PreviousSpecialRequests() {
  const list = useRef<ListHandle<SpecialRequestRecord>>(null);
  const { results, isError, isFetching, refetch, fetchMore } = useSpecialRequests();
  const { rowProps } = useRowFocus(results?.map(({ id }) => id) ?? []);
  const withoutRows = () => {
    if (!results && isError) return <PageRetryBox onRetry={refetch} />;
    return !results && isFetching ? <Spinner /> : <NoRequests />;
  };
  return (
    <MyItemsPage
      title={MY_ITEMS_TAB_ROUTES.SPECIAL_REQUESTS}
      tabName={MY_ITEMS_EVENTS.SPECIAL_REQUESTS_NAVIGATED_TO}
      list={list}
    >
      <FlatList
        ref={list}
        data={results}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View {...rowProps(item.id)}>
            <Row request={item} />
          </View>
        )}
        ItemSeparatorComponent={RowDivider}
        ListHeaderComponent={results?.length ? AddButton : null}
        ListEmptyComponent={withoutRows()}
        onEndReached={fetchMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={COLUMN}
      />
    </MyItemsPage>
  );
}

const writeRequest = () => NavigationService.push('SpecialRequest');

const AddButton = () => (
  <View style={cls('gutter pb2')}>
    <PrimaryButton
      type={BUTTON_VARIANTS.TERTIARY}
      text={TEXT.VIEW_SPECIAL_REQUEST_ADD_SPECIAL_REQUEST_BUTTON_TEXT}
      onPress={writeRequest}
    />
  </View>
);

const NoRequests = () => (
  <EmptyState
    image={picture}
    text={TEXT.VIEW_NO_SPECIAL_REQUESTS_YET}
    subText={TEXT.VIEW_NO_SPECIAL_REQUESTS_SUBTEXT}
    actionButtonText={TEXT.VIEW_SPECIAL_REQUEST_ADD_SPECIAL_REQUEST_BUTTON_TEXT}
    actionButtonOnPress={writeRequest}
    style={cls('gutter mt2')}
  />
);

const Row = ({ request: { id, description } }: { request: SpecialRequestRecord }) => (
  <Touchable
    onPress={useOneShot(() => NavigationService.push('SpecialRequest', { specialRequestId: id }))}
    style={[cls('flx-row aic gutter-h'), ROW]}
  >
    <Text numberOfLines={3} style={cls('flx-i mr3 f_b1 GREY_9')}>
      {description}
    </Text>
    <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_6" />
  </Touchable>
);
const ROW = { minHeight: 80 };
