import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Page } from '../../components/Page/Page';
import { PageFooterCTA } from '../../components/Page/PageFooter';
import { PageFlatList } from '../../components/Page/PageFlatList';
import { CollapsableSubHeader } from '../../components/PageHeader/CollapsableSubHeader';
import { HeaderLeft, HeaderRight } from '../../components/PageHeader/Header';
import { HeaderBackButton } from '../../components/PageHeader/HeaderBackButton';
import { HeaderIconButton } from '../../components/PageHeader/HeaderButton';
import { PageHeader } from '../../components/PageHeader/PageHeader';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';

const ITEMS = Array.from({ length: 300 }, (_, i) => `Product ${i + 1}`);

export function OrdersPage() {
  const navigation = useNavigation();
  return (
    <Page>
      <PageHeader>
        <HeaderLeft>
          <HeaderBackButton onPress={() => navigation.goBack()} />
        </HeaderLeft>
        <CollapsableSubHeader title="Everything you bought from Larko since last summer" />
        <HeaderRight>
          <HeaderIconButton iconName="shopping_cart" accessibilityLabel="Cart" />
        </HeaderRight>
      </PageHeader>
      <PageFlatList
        data={ITEMS}
        keyExtractor={(item) => item}
        renderItem={({ item }) => (
          <View style={cls('gutter bt b--GREY_1')}>
            <Text style={cls('f_b1 GREY_9')}>{item}</Text>
          </View>
        )}
      />
      <PageFooterCTA text="Reorder" onPress={() => navigation.goBack()} />
    </Page>
  );
}
