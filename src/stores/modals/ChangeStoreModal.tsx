import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttonLook';
import { Heading } from '../../components/Heading';
import { Icon } from '../../components/Icon';
import { ICONS } from '../../components/ICONS';
import { Image } from '../../components/Image';
import { Modal, type ModalHandle } from '../../components/Modal/Modal';
import { PrimaryButton } from '../../components/PrimaryButton';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import picture from '../../images/store-discovery-background-multiple.png';
import tabletPicture from '../../images/store-discovery-background-multiple-tablet.png';
import { pushScreenAndWait } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import type { DeliveryStore, PickupLocation } from '../AvailableStores';
import { useGroceryStore } from '../useGroceryStore';
import { ModalPicture } from './ModalPicture';

/** Asks before a link opens a page of another store. */
export function ChangeStoreModal() {
  const { params } = useRoute<RouteProp<Routes, 'ChangeStoreModal'>>();
  const { title, subtitle, confirmButtonText, currentStore, storeInfo, isStoreInMetro } = params;
  const modal = useRef<ModalHandle>(null);
  const { changeStore } = useGroceryStore();
  const close = async () => modal.current?.close();

  const goToStore = () => {
    const isClosed = close();
    changeStore({ store: storeInfo, successNavigation: () => isClosed.then(params.onConfirm) });
  };
  /** Where the store delivers, the customer may choose it themselves. */
  const goToAddresses = async () => {
    const chosen = await pushScreenAndWait<DeliveryStore | PickupLocation>('Addresses', {
      screen: 'Addresses',
    });
    if (chosen?.id !== storeInfo.id) return;
    await close();
    params.onConfirm?.();
  };
  return (
    <Modal ref={modal} hideCloseButton allowEscape={false} cardStyle={{ width: 480 }}>
      <ModalPicture
        source={isTablet ? tabletPicture : picture}
        aspectRatio={isTablet ? 312 / 125 : 208 / 119}
      >
        <View style={cls('flx-row jcc aic')}>
          <Image url={currentStore.circularImageUrl} style={LOGO} />
          <Icon name={ICONS.ARROW_RIGHT} size={24} style={cls('mh2')} />
          <Image url={storeInfo.circular_image_url} style={LOGO} />
        </View>
      </ModalPicture>
      <View style={cls('gutter aic')}>
        <Heading level={2} style={cls('tc mt2')}>
          {title}
        </Heading>
        <Text style={cls('f_b1 GREY_9 tc mt1 mb3')}>{subtitle}</Text>
        <View style={[cls('wp100'), { maxWidth: 343 }]}>
          <PrimaryButton
            text={confirmButtonText}
            compact={!isTablet}
            onPress={isStoreInMetro ? goToStore : () => void goToAddresses()}
          />
          <PrimaryButton
            type={BUTTON_VARIANTS.SECONDARY}
            text={TEXT.NO_THANKS}
            compact={!isTablet}
            onPress={() => void close()}
            style={cls('mt2')}
          />
        </View>
      </View>
    </Modal>
  );
}
const LOGO = { width: 104, height: 104, borderRadius: 16 };
