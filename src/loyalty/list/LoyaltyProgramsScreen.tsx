import { useNavigation } from '@react-navigation/native';
import { openSearchToOnSale } from '../../catalog/openSearch';
import { EmptyState } from '../../components/feedback/EmptyState';
import { Spinner } from '../../components/feedback/Spinner';
import { RowDivider } from '../../components/layout/RowDivider';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { cls } from '../../components/theme/classes';
import emptyPicture from '../../images/empty-rewards-programs.png';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import type { LoyaltyProgramRecord } from '../LoyaltyProgramRecord';
import { useGetLoyaltyProgramsQuery } from '../useGetLoyaltyProgramsQuery';
import { LoyaltyProgramListItem } from './LoyaltyProgramListItem';

export function LoyaltyProgramsScreen() {
  const navigation = useNavigation();
  const { data: programs, isFetching, isError, refetch } = useGetLoyaltyProgramsQuery();
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.LOYALTY_REWARDS_HEADER_TITLE}
        subTitle={TEXT.LOYALTY_REWARDS_LOYALTY_PARAGRAPH}
        onDismiss={() => navigation.goBack()}
      />
      <PageFlatList
        data={isFetching ? [] : programs}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <LoyaltyProgramListItem program={item} onPress={openForm} />}
        ItemSeparatorComponent={RowDivider}
        // Also above rows that were read before: they may lack a card that has just been saved.
        ListHeaderComponent={isError && !isFetching ? <PageRetryBox onRetry={refetch} /> : null}
        ListEmptyComponent={isFetching ? <Spinner /> : isError ? null : <NoPrograms />}
      />
    </Page>
  );
}

const openForm = ({ id }: LoyaltyProgramRecord) =>
  NavigationService.push('LoyaltyProgramForm', { programId: id });

const NoPrograms = () => (
  <EmptyState
    image={emptyPicture}
    text={TEXT.LOYALTY_REWARDS_EMPTY_TITLE}
    subText={TEXT.LOYALTY_REWARDS_EMPTY_MESSAGE}
    actionButtonText={TEXT.LOYALTY_REWARDS_EMPTY_ACTION_BUTTON}
    actionButtonOnPress={() => {
      NavigationService.popToTop();
      openSearchToOnSale();
    }}
    style={cls('gutter mt3')}
  />
);
