import { useEffect } from 'react';
import { View } from 'react-native';
import { Image } from '../components/pictures/Image';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import { useToastAction } from '../components/toast/useToastAction';
import { HAPTIC_TYPE } from '../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../platform/haptics';
import { TEXT } from '../text/TEXT';
import { leaveToastForFavorites } from './favoritesToasts';

export function FavoritesUpdatedToast({
  message,
  image = '',
}: {
  message: string;
  image?: string;
}) {
  useEffect(() => triggerHaptic(HAPTIC_TYPE.IMPACT_MEDIUM), [message]);
  useToastAnnouncement(`Notification: Product ${message}`, image);
  useToastAction('navigateToFavorites', 'Navigate to favorites', leaveToastForFavorites);
  return (
    <View style={[cls('flx-i flx-row aic pl3'), { gap: 16 }]}>
      <View aria-hidden style={[cls('aic jcc br2 bg-WHITE'), PLATE]}>
        <Image url={image} style={[cls('rm-contain'), PICTURE]} />
      </View>
      <ToastTexts title={message} subtitle={TEXT.FAVORITES_PRODUCT_TOAST_SUBTITLE} />
    </View>
  );
}
const PLATE = { width: 48, height: 48 };
const PICTURE = { width: 40, height: 40 };
