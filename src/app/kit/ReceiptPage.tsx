import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Page } from '../../components/Page/Page';
import { PageFooter } from '../../components/Page/PageFooter';
import { PageSectionList } from '../../components/Page/PageSectionList';
import { CloseablePageHeaderWithSubtitle } from '../../components/PageHeader/PageHeaderWithSubtitle';
import { PrimaryButton } from '../../components/PrimaryButton';
import { SectionHeader } from '../../components/SectionHeader';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { VerticalDividerLine } from '../../components/VerticalDividerLine';
import { WithImpressions } from '../../components/WithImpressions';

const SeenList = WithImpressions(PageSectionList);
const SECTIONS = ['Produce', 'Dairy', 'Bakery', 'Pantry'].map((title) => ({
  key: title,
  title,
  data: Array.from({ length: 8 }, (_, i) => `${title} ${i + 1}`),
}));

export function ReceiptPage() {
  const navigation = useNavigation();
  const [seen, setSeen] = useState<string[]>([]);
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle
        title="Your order"
        subTitle={`${seen.length} seen, ${seen.at(-1)} last`}
        onClose={() => navigation.goBack()}
      />
      <SeenList
        sections={SECTIONS}
        keyExtractor={(item) => item}
        stickySectionHeadersEnabled={false}
        ItemSeparatorComponent={VerticalDividerLine}
        onItemImpression={({ item, section }) =>
          setSeen((all) => [...all, `${item} of ${section.title}`])
        }
        renderSectionHeader={({ section }) => (
          <SectionHeader text={section.title} style={cls('gutter-h pt3 pb2')} />
        )}
        renderItem={({ item }) => (
          <View style={cls('flx-row jcsb gutter')}>
            <Text style={cls('f_b1 GREY_9')}>{item}</Text>
            <Text style={cls('f_b1 GREY_6')}>$2.99</Text>
          </View>
        )}
      />
      <PageFooter style={cls('flx-row jcsb aic')}>
        <View>
          <Text style={cls('f_b2 GREY_6')}>Subtotal</Text>
          <Text style={cls('f_t2 GREY_9')}>$95.68</Text>
        </View>
        <PrimaryButton text="Checkout" style={cls('w7')} />
      </PageFooter>
    </Page>
  );
}
