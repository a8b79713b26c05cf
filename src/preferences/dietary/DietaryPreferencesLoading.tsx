import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useMount } from '../../components/hooks/useMount';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { notepad } from '../../images/notepad';
import { NavigationService } from '../../navigation/NavigationService';
import { Animation } from '../../platform/Animation';
import { useDietaryTexts } from './useDietaryTexts';

const SHOWN_MS = 3000;
const PASS_MS = 2300;

/** A pause before the confirmation. No flow opens it at present: a save goes there directly. */
export function DietaryPreferencesLoading() {
  const navigation = useNavigation();
  useSetStatusBarColor('light-content', 600);
  const { loading } = useDietaryTexts();
  useMount(() => {
    const timer = setTimeout(() => {
      // A screen that was left stays for as long as it slides out.
      if (navigation.isFocused()) NavigationService.push('DietaryPreferencesConfirmedScreen');
    }, SHOWN_MS);
    return () => clearTimeout(timer);
  });
  return (
    <View style={cls('flx-i aic jcc gutter bg-PURPLE_DARK')}>
      <Animation source={notepad} duration={PASS_MS} loop style={{ width: 90, height: 150 }} />
      <Text role="heading" aria-level={1} style={cls('tc mt3 f_ft1 WHITE')}>
        {loading}
      </Text>
    </View>
  );
}
