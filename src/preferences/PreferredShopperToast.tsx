import { View } from 'react-native';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { ToastTexts } from '../components/toast/ToastTexts';
import type { OrderRecord } from '../orders/OrderRecord';
import { ShopperImage } from '../orders/ShopperImage';
import { useShopperName } from '../orders/useShopperName';
import { formatStatementsForA11y } from '../text/formatStatementsForA11y';
import { TEXT } from '../text/TEXT';

const TITLE = TEXT.PREFERRED_SHOPPER_TOAST_TITLE;
const SUBTITLE = TEXT.PREFERRED_SHOPPER_TOAST_SUBTITLE;

export function PreferredShopperToast({ shopper }: { shopper: OrderRecord['driver'] }) {
  const { name } = useShopperName(shopper?.id, shopper?.name);
  useToastAnnouncement(`Notification: ${formatStatementsForA11y([TITLE, SUBTITLE])}`);
  return (
    <View style={[cls('flx-i flx-row aic pl3'), { gap: 16 }]}>
      <ShopperImage source={{ uri: shopper?.image_url }} name={name} />
      <ToastTexts title={TITLE} subtitle={SUBTITLE} />
    </View>
  );
}
