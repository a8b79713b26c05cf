import { View } from 'react-native';
import { cls } from '../../components/theme/classes';
import { useMount } from '../../components/hooks/useMount';
import { useTamberlynTracking } from '../../experiments/useTamberlynTracking';
import { StartUpService } from '../../startup/StartUpService';
import { HomeHeader } from './HomeHeader';

export function HomeScreen() {
  // A prompt that fails ends the prompts, and nothing else.
  useMount(() => void StartUpService.showModalsAndActionSheets().catch(NOOP));
  useTamberlynTracking('e2e-poc-experiment2');
  return (
    <View style={cls('flx-i bg-WHITE')}>
      <HomeHeader />
    </View>
  );
}
