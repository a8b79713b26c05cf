import { View } from 'react-native';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import { TEXT } from '../text/TEXT';

export function LostStepsToast({ names }: { names: string[] }) {
  const products = names.join(', ');
  useToastAnnouncement(`Notification: ${TEXT.CART_STEPS_LOST}. ${products}.`);
  return (
    <View style={cls('flx-i flx-row pl3')}>
      <ToastTexts title={TEXT.CART_STEPS_LOST} subtitle={products} isLong />
    </View>
  );
}
