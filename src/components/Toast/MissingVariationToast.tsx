/*
 * Shows a toast's text beside a warning icon and hands the same text, as a sentence, to the
 * announcement hook, so that what is seen and what is spoken agree.
 */
import { View } from 'react-native';
import { Icon } from '../Icon';
import { ICONS } from '../ICONS';
import { Text } from '../Text';
import { cls } from '../theme/classes';
import { useToastAnnouncement } from './toastSpeech';

export function MissingVariationToast({ text }: { text: string }) {
  useToastAnnouncement(`Notification: ${text}.`);
  return (
    <View style={cls('flx-i flx-row pl3')}>
      <View style={[cls('jcc aic br3 mr3'), ICON_BOX]}>
        <Icon name={ICONS.WARNING} size={24} color="WHITE" />
      </View>
      <Text style={cls('flx-i f_c2 WHITE')}>{text}</Text>
    </View>
  );
}
const ICON_BOX = { width: 20, height: 20 };
