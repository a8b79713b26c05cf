import { View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { GENERIC_EVENTS } from '../../analytics/vocabulary';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { CALL_CUSTOMER_SUPPORT_LARKO, SUPPORT_EMAIL } from '../../config/links';
import { NavigationService } from '../../navigation/NavigationService';
import { openAddress } from '../../platform/openAddress';
import { TEXT } from '../../text/TEXT';

const WAYS = {
  call: () => void openAddress(CALL_CUSTOMER_SUPPORT_LARKO),
  chat: () => NavigationService.push('LarkoWebView', { sourceURL: TEXT.WHITE_LABEL_HELP_LINK }),
  email: () => void openAddress(`mailto:${SUPPORT_EMAIL}`),
};

function contact(way: keyof typeof WAYS) {
  WAYS[way]();
  AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, {
    display_placement: 'bottom',
    project_name: 'post_order_help',
    location: 'order_help',
    link_name: way,
  });
}

export function ContactSupport() {
  const email = useOneShot(() => contact('email'));
  return (
    <View style={cls('gutter-h pv4')}>
      <Text style={cls('tc f_c2 GREY_9')}>{TEXT.ORDER_HELP_SCREEN_ASSISTANCE_TEXT}</Text>
      <View style={[cls('flx-row mt3 mb4'), { columnGap: 16 }]}>
        <View style={cls('flx-i')}>
          <PrimaryButton
            type="secondary"
            text={TEXT.ORDER_HELP_SCREEN_CALL_BUTTON}
            onPress={() => contact('call')}
          />
        </View>
        <View style={cls('flx-i')}>
          <PrimaryButton
            text={TEXT.ORDER_HELP_SCREEN_CHAT_BUTTON}
            onPress={() => contact('chat')}
          />
        </View>
      </View>
      <Text style={cls('tc f_c2 GREY_9')}>{TEXT.ORDER_HELP_SCREEN_URGENT_QUESTION_TEXT}</Text>
      <Touchable role="link" onPress={email} style={cls('asc mt1')}>
        <Text style={cls('f_b2 GREY_9')}>
          {TEXT.ORDER_HELP_SCREEN_EMAIL_PRETEXT}
          <Text style={cls('f_b2 TEAL')}>{TEXT.ORDER_HELP_SCREEN_EMAIL_TEXT}</Text>
        </Text>
      </Touchable>
    </View>
  );
}
