/*
 * Shows the landing page that the route's params name, below a header that is there from the
 * start. The query decides the body: shelves once there is data, a message or a retry box after an
 * error, and a placeholder until then. The first shelf also settles the space at the top, so that
 * a hero can begin right under the header.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { MessageBox } from '../../components/feedback/MessageBox';
import { HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { HeaderTitle } from '../../components/page-header/HeaderTitle';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { COLUMN } from '../../components/page/PageContext';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { useIsInset } from '../../components/page/useIsInset';
import { cls } from '../../components/theme/classes';
import { OTHER_SHELF_TYPES } from '../../config/constants';
import { DealsPlaceholder } from '../../deals/DealsPlaceholder';
import type { Routes } from '../../navigation/routes';
import { isGone } from '../../net/callApi';
import { TEXT } from '../../text/TEXT';
import { ShelvesList } from '../ShelvesList';
import { useGetSeasonalLandingPageQuery } from './useGetSeasonalLandingPageQuery';

const { HERO_IMAGE, HERO_CATEGORIES, HERO_PRODUCTS } = OTHER_SHELF_TYPES;
/**
 * Typed as `unknown[]` so that `includes` accepts any shelf type, and `undefined` too while there
 * is no data or no shelf. Both of those count as no hero and get the padding.
 */
const HEROES: unknown[] = [HERO_IMAGE, HERO_CATEGORIES, HERO_PRODUCTS];

export function SeasonalLandingPage() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'SeasonalLandingPage'>>();
  const { data, error, refetch } = useGetSeasonalLandingPageQuery(
    params?.landingPageSlug,
    params?.landingPageType,
  );
  // Only a picture from edge to edge may touch the header.
  const beginsAtEdge = !useIsInset() && HEROES.includes(data?.shelves[0]?.type);
  // Data is looked at before the error, so shelves already loaded stay in view when a later fetch
  // fails. `isGone` splits off the errors for which a retry is pointless. Without a store the
  // query doesn't run and has neither data nor error, which leaves the placeholder.
  return (
    <Page isWide>
      <PageHeader>
        <HeaderLeft>
          <HeaderBackButton onPress={() => navigation.goBack()} />
        </HeaderLeft>
        {!!data?.title && <HeaderTitle>{data.title}</HeaderTitle>}
        <HeaderRightCartButton />
      </PageHeader>
      {data ? (
        <ShelvesList
          shelves={data.shelves}
          location={PRODUCT_SOURCES.SEASONAL}
          shelfStyle={cls('pb4')}
          isLandingPage
          contentContainerStyle={[!beginsAtEdge && cls('pt3'), isTablet && cls('pb4')]}
        />
      ) : error ? (
        <View style={cls('flx-i')}>
          {isGone(error) ? <PageGone /> : <PageRetryBox onRetry={refetch} />}
        </View>
      ) : (
        <DealsPlaceholder />
      )}
    </Page>
  );
}

/** E-mails outlive the pages that they lead to. */
const PageGone = () => (
  <View style={[COLUMN, cls('gutter')]}>
    <MessageBox text={TEXT.LANDING_PAGE_GONE} />
  </View>
);
