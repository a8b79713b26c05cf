import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Heading } from '../components/text/Heading';
import { Page } from '../components/page/Page';
import { HeaderLeft } from '../components/page-header/Header';
import { HeaderBackButton } from '../components/page-header/HeaderBackButton';
import { PageHeader } from '../components/page-header/PageHeader';
import { cls } from '../components/theme/classes';

/** Stands where a screen is still to come, says which one, and leads back to the screen that it covers. */
export function PlainPage() {
  const navigation = useNavigation();
  const { key, name } = useRoute();
  const isAboveAnother = useNavigationState(
    ({ type, routes }) => type === 'stack' && routes[0]?.key !== key,
  );
  return (
    <Page>
      {isAboveAnother && (
        <PageHeader>
          <HeaderLeft>
            <HeaderBackButton onPress={() => navigation.goBack()} />
          </HeaderLeft>
        </PageHeader>
      )}
      <View style={cls('flx-i jcc aic')}>
        <Heading level={1}>{name}</Heading>
      </View>
    </Page>
  );
}
