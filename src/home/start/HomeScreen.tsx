import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../../components/Heading';
import { cls } from '../../components/theme/classes';
import { useMount } from '../../components/useMount';
import { StartUpService } from '../../startup/StartUpService';

export function HomeScreen() {
  // A prompt that fails ends the prompts, and nothing else.
  useMount(() => void StartUpService.showModalsAndActionSheets().catch(NOOP));
  return (
    <View style={cls('flx-i bg-WHITE')}>
      <HomeHeader />
    </View>
  );
}

/** The heading, and at its side the ways to the account and to another store. */
const HomeHeader = () => (
  <View style={[cls('flx-row aic jcsb gutter'), { marginTop: useSafeAreaInsets().top }]}>
    <Heading level={1}>Home</Heading>
  </View>
);
