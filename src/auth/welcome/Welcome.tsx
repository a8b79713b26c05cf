import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { useIsWide } from '../../components/layout/useIsWide';
import { WhiteLabelImage } from '../../components/pictures/WhiteLabelImage';
import { useSetStatusBarColor } from '../../components/screen/useSetStatusBarColor';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { trackEntryScreen } from '../trackEntryScreen';

export function Welcome() {
  const insets = useSafeAreaInsets();
  const isWide = useIsWide();
  const title = useSetDefaultAccessibilityFocusRef();
  useSetStatusBarColor();
  useMount(() => void trackEntryScreen('Welcome'));
  return (
    <View style={cls('flx-i bg-WHITE')}>
      <View style={[cls(isWide ? 'ph4 pv4' : 'gutter'), { marginTop: insets.top }]}>
        <Heading ref={title} level={1} style={isWide && LARGE_TITLE}>
          {TEXT.VIEW_REGISTRATION_HERO_TITLE}
        </Heading>
        <Text style={[cls('f_b0 GREY_6 mt2'), isWide && LARGE_SUBTITLE]}>
          {TEXT.VIEW_REGISTRATION_HERO_SUB_TITLE}
        </Text>
      </View>
      <View style={cls('flx-i ovh jcc')}>
        <WhiteLabelImage whiteLabelKey="WELCOME_IMAGE" />
      </View>
      <View
        style={[cls('flx-row asc wp100 ph3 pt3'), BUTTONS, { marginBottom: insets.bottom || 16 }]}
      >
        <PrimaryButton
          text={TEXT.VIEW_REGISTRATION_LOG_IN_BUTTON}
          type={BUTTON_VARIANTS.TERTIARY}
          style={cls('flx-i')}
          onPress={() => NavigationService.push('Login')}
        />
        <PrimaryButton
          text={TEXT.VIEW_REGISTRATION_GET_STARTED_BUTTON}
          style={cls('flx-i')}
          onPress={() => NavigationService.push('SignUp')}
        />
      </View>
    </View>
  );
}

const LARGE_TITLE = { fontSize: 48, lineHeight: 54 };
const LARGE_SUBTITLE = { fontSize: 24, lineHeight: 32 };
const BUTTONS = { maxWidth: 500, gap: 16 };
