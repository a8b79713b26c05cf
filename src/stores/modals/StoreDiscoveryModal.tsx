import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { useTrack } from '../../analytics/useTrack';
import { MODAL_EVENTS, STORE_DISCOVERY_VALUES } from '../../analytics/vocabulary';
import { IconButton } from '../../components/buttons/IconButton';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { ICONS } from '../../components/icons/ICONS';
import type { ModalHandle } from '../../components/overlays/Modal';
import { cls } from '../../components/theme/classes';
import severalTabletPicture from '../../images/store-discovery-background-multiple-tablet.png';
import severalPicture from '../../images/store-discovery-background-multiple.png';
import oneTabletPicture from '../../images/store-discovery-background-tablet.png';
import onePicture from '../../images/store-discovery-background.png';
import { NavigationService } from '../../navigation/NavigationService';
import { rememberPlace } from '../../navigation/rememberPlace';
import type { Routes } from '../../navigation/routes';
import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';
import { useResolveWhenLeft } from '../../navigation/useResolveWhenLeft';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { DeliveryStore } from '../AvailableStores';
import { useGroceryStore } from '../useGroceryStore';
import { StoreImages } from './StoreImages';
import { StoreModal } from './StoreModal';

const MOST_SHOWN = 7;

/** Tells of stores that have opened in the customer's area. */
export function StoreDiscoveryModal() {
  const { params } = useRoute<RouteProp<Routes, 'StoreDiscoveryModal'>>();
  useResolveWhenLeft(params.resolve);
  const stores = params.stores.slice(0, MOST_SHOWN);
  const { BROWSE_STORES, BROWSE_AISLES, BROWSE_NEW_STORES } = STORE_DISCOVERY_VALUES;
  return (
    <Analytics
      content={stores.length > 1 ? BROWSE_STORES : BROWSE_AISLES}
      location={usePreviousRouteName()}
      message_name={BROWSE_NEW_STORES}
      source="larko"
    >
      <NewStores stores={stores} />
    </Analytics>
  );
}

function NewStores({ stores }: { stores: DeliveryStore[] }) {
  const modal = useRef<ModalHandle>(null);
  const track = useTrack();
  const { changeStore } = useGroceryStore();
  useMount(() => track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED));

  const [store] = stores;
  const areSeveral = stores.length > 1;
  const browse = async () => {
    const deeplink = STORE_DISCOVERY_VALUES.STORE_SELECTOR_MODAL;
    track(MODAL_EVENTS.MODAL_BUTTON_CLICKED, { deeplink });
    await modal.current?.close();
    if (areSeveral) {
      NavigationService.navigate('ChangeStore');
      return;
    }
    const isStillHere = rememberPlace();
    changeStore({
      store: store!,
      successNavigation: () => isStillHere() && NavigationService.navigate('Home'),
    });
  };
  const picture = areSeveral
    ? { phone: severalPicture, tablet: severalTabletPicture }
    : { phone: onePicture, tablet: oneTabletPicture };
  return (
    <StoreModal
      ref={modal}
      picture={isTablet ? picture.tablet : picture.phone}
      aspectRatio={622 / 357}
      logos={<StoreImages stores={stores} />}
      closeButton={
        <IconButton
          iconName={ICONS.CLOSE}
          accessibilityLabel="close"
          style={cls('absolute top-3 right-3')}
          onPress={() => void modal.current?.close()}
        />
      }
      title={
        areSeveral ? TEXT.MULTIPLE_STORES_TITLE : format(TEXT.SINGLE_STORE_TITLE, store?.name ?? '')
      }
      text={TEXT.STORE_DISCOVERY_SUBTITLE}
    >
      <PrimaryButton
        text={areSeveral ? TEXT.BROWSE_STORES_BUTTON : TEXT.BROWSE_AISLES_BUTTON}
        onPress={() => void browse()}
      />
    </StoreModal>
  );
}
