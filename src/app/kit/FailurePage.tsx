import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Page } from '../../components/Page/Page';
import { PrimaryButton } from '../../components/PrimaryButton';

export function FailurePage() {
  const navigation = useNavigation<NavigationProp<Record<string, undefined>>>();
  return (
    <Page>
      <PrimaryButton text="Open what fails" onPress={() => navigation.navigate('failing')} />
    </Page>
  );
}
export function FailingPage(): never {
  throw new Error('Failed on purpose');
}
