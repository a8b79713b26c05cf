import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { useTrack } from '../../analytics/useTrack';
import { Page } from '../../components/Page/Page';
import { PageFlatList } from '../../components/Page/PageFlatList';
import { PageFooterCTA } from '../../components/Page/PageFooter';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { WithImpressions } from '../../components/WithImpressions';

const STORES = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const StoreList = WithImpressions(PageFlatList);

/** Nine rows, of which a phone shows three whole ones and the beginning of a fourth. */
export function StoresPage() {
  const navigation = useNavigation<NavigationProp<Record<string, undefined>>>();
  return (
    <Analytics location="ChangeStore">
      <Page>
        <Stores />
        <PageFooterCTA text="Go on" onPress={() => navigation.navigate('empty')} />
      </Page>
    </Analytics>
  );
}

function Stores() {
  const track = useTrack();
  return (
    <StoreList
      data={STORES}
      keyExtractor={String}
      onItemImpression={({ item, index }) =>
        track('Available Store Viewed', { store_id: item, index })
      }
      renderItem={({ item }) => (
        <View style={[cls('gutter bt b--GREY_1'), { height: 220 }]}>
          <Text style={cls('f_b1 GREY_9')}>{`Store ${item}`}</Text>
        </View>
      )}
    />
  );
}
