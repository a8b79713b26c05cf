import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { IOS_SOFT_PROMPT_ANALYTICS, MODAL_EVENTS } from '../../analytics/vocabulary';
import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Icon } from '../../components/icons/Icon';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { store } from '../../state/store';
import { softPromptResponse, type SoftPromptResponse } from '../pushNotificationsActions';
import { buildIOSPromptClickedAnalytics, buildIOSPromptViewedAnalytics } from './promptAnalytics';
import { softPromptData } from './softPromptData';

const [Wrapper] = getWrapperComponent('SoftPrompt');
const trackView = () =>
  AnalyticsService.track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED, buildIOSPromptViewedAnalytics(true));

/** Asks whether notifications are welcome. Only its buttons answer. */
export function SoftPromptActionSheetOrModal() {
  const { params } = useRoute<RouteProp<Routes, 'SoftPromptActionSheetOrModal'>>();
  const { isPushPermissionsDeclined: isDeclined, routeName } = params ?? {};
  const { title, subtitle, reasons, accept, decline } = softPromptData(routeName, isDeclined);
  const sheet = useRef<ActionSheetHandle>(null);
  const heading = useSetDefaultAccessibilityFocusRef();
  useFocusEffect(trackView);

  const answer = async (response: SoftPromptResponse) => {
    const content = IOS_SOFT_PROMPT_ANALYTICS[response];
    AnalyticsService.track(
      MODAL_EVENTS.MODAL_BUTTON_CLICKED,
      buildIOSPromptClickedAnalytics(content, true, routeName),
    );
    await sheet.current?.close();
    store.dispatch(softPromptResponse(response));
  };
  return (
    <Wrapper ref={sheet} allowEscape={false} hideCloseButton cardStyle={CARD}>
      <View style={cls('gutter')}>
        <View ref={heading}>
          <Heading level={2} style={cls(isDeclined ? 'f_t1' : 'f_lt')}>
            {title}
          </Heading>
        </View>
        <Text style={cls(isDeclined ? 'f_b1 GREY_9 mt2' : 'f_b0 GREY_9 mt2')}>{subtitle}</Text>
        {reasons.map(({ icon, color, text }) => (
          <View key={text} style={cls('flx-row aic mt3')}>
            <Icon name={icon} size={24} color={color} />
            <Text style={cls('f_b1 GREY_9 ml3 flx-i')}>{text}</Text>
          </View>
        ))}
        <View style={[cls('flx-row mt4'), { gap: 16 }]}>
          <PrimaryButton
            text={accept}
            style={cls('flx-i')}
            onPress={() => void answer(isDeclined ? 'OPEN_SETTINGS' : 'ACCEPT')}
          />
          <PrimaryButton
            type={BUTTON_VARIANTS.SECONDARY}
            text={decline}
            style={cls('flx-i')}
            onPress={() => void answer('DECLINE')}
          />
        </View>
      </View>
    </Wrapper>
  );
}
const CARD = { width: 480 };
