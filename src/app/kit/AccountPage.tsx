import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Icon, type IconName } from '../../components/Icon';
import { Page } from '../../components/Page/Page';
import { PageScrollView } from '../../components/Page/PageScrollView';
import { DismissablePageHeaderWithSubtitle } from '../../components/PageHeader/PageHeaderWithSubtitle';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { TouchableBackgroundOverlay } from '../../components/TouchableBackgroundOverlay';

const ROWS: [string, IconName][] = [
  ['Orders', 'orders'],
  ['Addresses', 'map_marker'],
  ['Payment methods', 'payment_method'],
  ['Membership', 'membership'],
  ['Credits', 'dollar_circle'],
  ['Rewards cards', 'rewards'],
  ['Dietary preferences', 'groceries'],
  ['Preferred shoppers', 'heart'],
  ['Notifications', 'bell'],
  ['Security', 'lock'],
  ['Help', 'question_circle'],
  ['Refer a friend', 'gift'],
  ['Sign out', 'arrow_right'],
];

export function AccountPage() {
  const navigation = useNavigation<NavigationProp<Record<string, undefined>>>();
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title="Account"
        subTitle="ada@example.com"
        onDismiss={() => navigation.goBack()}
      />
      <PageScrollView>
        {ROWS.map(([text, icon]) => (
          <TouchableBackgroundOverlay
            key={text}
            onPress={() => navigation.navigate('orders')}
            style={[cls('flx-row aic jcsb gutter-h'), { minHeight: 72 }]}
          >
            <Text style={cls('f_b1 GREY_9')}>{text}</Text>
            <Icon name={icon} size={24} color="TEAL" />
          </TouchableBackgroundOverlay>
        ))}
      </PageScrollView>
    </Page>
  );
}
