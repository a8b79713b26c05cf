import { View } from 'react-native';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';

export function ProductFeedbackToast({ feedback }: { feedback: string }) {
  const reported = format(TEXT.FEEDBACK_TOAST_PRIMARY_TEXT, feedback);
  useToastAnnouncement(reported + TEXT.FEEDBACK_TOAST_SECONDARY_TEXT);
  return (
    <View style={cls('flx-i flx-row aic pl3')}>
      <Icon name={ICONS.CHECK_CIRCLE} size={24} color="WHITE" />
      <View style={cls('flx-i ml3')}>
        <Text testID="feedbackToastText" style={cls('WHITE f_c2')}>
          {reported}
        </Text>
        <Text style={cls('WHITE f_b3')}>{TEXT.FEEDBACK_TOAST_SECONDARY_TEXT}</Text>
      </View>
    </View>
  );
}
