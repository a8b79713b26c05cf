import { ActivityIndicator, View } from 'react-native';
import { EmptyState } from '../../components/feedback/EmptyState';
import { Spinner } from '../../components/feedback/Spinner';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import emptyPicture from '../../images/empty-preferred-shoppers.png';
import { NavigationService } from '../../navigation/NavigationService';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { useFetchMore } from '../../net/useFetchMore';
import { TEXT } from '../../text/TEXT';
import { usePreferredShoppersQuery } from '../preferredShopperQueries';
import { PreferredShopperCard } from './PreferredShopperCard';

export function PreferredShoppers() {
  const list = usePreferredShoppersQuery();
  const loadMore = useFetchMore(list);
  const goBack = useRemoveRoute();
  if (list.isPending)
    return (
      <Page>
        <View style={cls('flx-i jcc pb5')}>
          <Spinner />
        </View>
      </Page>
    );

  // The end is reached anew whenever the footer changes: a page that fails would be asked for without end.
  const loadsAtEnd = !list.isFetchingNextPage && !list.isFetchNextPageError;
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.VIEW_ACCOUNT_PREFERRED_SHOPPERS}
        onDismiss={goBack}
      />
      <PageFlatList
        data={list.data?.pages.flatMap(({ favorites }) => favorites)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PreferredShopperCard shopperPair={item} />}
        initialNumToRender={9}
        onEndReached={loadsAtEnd ? loadMore : undefined}
        onEndReachedThreshold={0.1}
        // Also above rows that were read before: they may lack a shopper who has just been added.
        ListHeaderComponent={
          list.isError && !list.isFetchNextPageError && !list.isFetching ? (
            <PageRetryBox onRetry={list.refetch} />
          ) : null
        }
        ListEmptyComponent={list.isError ? null : <NoShoppers />}
        ListFooterComponent={
          list.isFetchingNextPage ? (
            <ActivityIndicator color={COLORS.TEAL} aria-label="Loading" style={cls('mv3')} />
          ) : list.isFetchNextPageError ? (
            <PageRetryBox onRetry={loadMore} />
          ) : null
        }
      />
    </Page>
  );
}

const NoShoppers = () => (
  <EmptyState
    image={emptyPicture}
    text={TEXT.PREFERRED_SHOPPER_EMPTY_STATE_TITLE}
    subText={TEXT.PREFERRED_SHOPPER_EMPTY_STATE_SUBTITLE}
    actionButtonText={TEXT.PREFERRED_SHOPPER_EMPTY_STATE_BUTTON}
    actionButtonOnPress={() => NavigationService.navigate('Home')}
    style={cls('gutter mt3')}
  />
);
