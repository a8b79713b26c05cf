import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Heading } from '../components/Heading';
import { Page } from '../components/Page/Page';
import { HeaderLeft } from '../components/PageHeader/Header';
import { HeaderBackButton } from '../components/PageHeader/HeaderBackButton';
import { PageHeader } from '../components/PageHeader/PageHeader';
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
