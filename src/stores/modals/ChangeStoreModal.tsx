import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import type { ModalHandle } from '../../components/overlays/Modal';
import { Image } from '../../components/pictures/Image';
import { cls } from '../../components/theme/classes';
import tabletPicture from '../../images/store-discovery-background-multiple-tablet.png';
import picture from '../../images/store-discovery-background-multiple.png';
import { pushScreenAndWait } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import type { StoreChoice } from '../StoreChoice';
import { useGroceryStore } from '../useGroceryStore';
import { StoreModal } from './StoreModal';

/** Asks before a link opens a page of another store. */
export function ChangeStoreModal() {
  const { params } = useRoute<RouteProp<Routes, 'ChangeStoreModal'>>();
  const { storeInfo } = params;
  const modal = useRef<ModalHandle>(null);
  const navigation = useNavigation();
  const { store, changeStore } = useGroceryStore();
  const close = async () => modal.current?.close();

  const goOn = async () => {
    if (!navigation.isFocused()) return; // closed meanwhile
    await close();
    params.onConfirm?.();
  };
  const goToStore = () => changeStore({ store: storeInfo, successNavigation: goOn });
  /** Where the store delivers, the customer may choose it themselves. */
  const goToAddresses = async () => {
    const chosen = await pushScreenAndWait<StoreChoice['store']>('Addresses', {
      screen: 'Addresses',
    });
    if (chosen?.id !== storeInfo.id) return;
    await close();
    params.onConfirm?.();
  };
  return (
    <StoreModal
      ref={modal}
      allowEscape={false}
      picture={isTablet ? tabletPicture : picture}
      aspectRatio={isTablet ? 312 / 125 : 208 / 119}
      logos={
        <View style={cls('flx-row jcc aic')}>
          <Image url={params.currentStore.circularImageUrl} style={LOGO} />
          <Icon name={ICONS.ARROW_RIGHT} size={24} style={cls('mh2')} />
          <Image url={storeInfo.circular_image_url} style={LOGO} />
        </View>
      }
      title={params.title}
      text={params.subtitle}
    >
      <PrimaryButton
        text={params.confirmButtonText}
        compact={!isTablet}
        isInProgress={store.isChangingStore}
        onPress={params.isStoreInMetro ? goToStore : () => void goToAddresses()}
      />
      <PrimaryButton
        type={BUTTON_VARIANTS.SECONDARY}
        text={TEXT.NO_THANKS}
        compact={!isTablet}
        onPress={() => void close()}
        style={cls('mt2')}
      />
    </StoreModal>
  );
}
const LOGO = { width: 104, height: 104, borderRadius: 16 };
