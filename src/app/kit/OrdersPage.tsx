import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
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
import { WithImpressions } from '../../components/WithImpressions';

const ITEMS = Array.from({ length: 300 }, (_, i) => `Product ${i + 1}`);

const SeenList = WithImpressions(PageFlatList);

export function OrdersPage() {
  const navigation = useNavigation();
  const [seen, setSeen] = useState(0);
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
      <SeenList
        data={ITEMS}
        onItemImpression={() => setSeen((count) => count + 1)}
        keyExtractor={(item) => item}
        renderItem={({ item }) => (
          <View style={cls('gutter bt b--GREY_1')}>
            <Text style={cls('f_b1 GREY_9')}>{item}</Text>
          </View>
        )}
      />
      <PageFooterCTA text={`Reorder what I saw (${seen})`} onPress={() => navigation.goBack()} />
    </Page>
  );
}
