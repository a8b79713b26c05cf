import { useNavigation } from '@react-navigation/native';
import { EmptyState } from '../../components/EmptyState';
import { Page } from '../../components/Page/Page';
import { PageScrollView } from '../../components/Page/PageScrollView';
import { CloseablePageHeaderWithSubtitle } from '../../components/PageHeader/PageHeaderWithSubtitle';
import { cls } from '../../components/theme/classes';
import bag from '../../images/shopping-bag.png';

export function EmptyPage() {
  const navigation = useNavigation();
  return (
    <Page lazy>
      <CloseablePageHeaderWithSubtitle title="Orders" onClose={() => navigation.goBack()} />
      <PageScrollView>
        <EmptyState
          image={bag}
          text="No orders yet"
          subText="Your orders will appear here."
          actionButtonText="Start shopping"
          actionButtonOnPress={() => navigation.goBack()}
          style={cls('gutter')}
        />
      </PageScrollView>
    </Page>
  );
}
