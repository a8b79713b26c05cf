import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { PREFERRED_SHOPPER_VALUES as VALUES } from '../../analytics/vocabulary';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useAndroidBackHandler } from '../../components/screen/useAndroidBackHandler';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { useShopperName } from '../../orders/useShopperName';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { useAddPreferredShopperMutation } from '../preferredShopperMutations';
import { confirmAdded } from './confirmAdded';
import { HeroPage } from './HeroPage';
import { Message } from './Message';
import { returnToOrder } from './returnToOrder';
import { ShopperHero } from './ShopperHero';
import { useMessageEvents } from './useMessageEvents';

/** Follows five stars for a shopper who is not preferred yet. */
export function AddPreferredShopper() {
  const { order, didPurchaseUnlimited } =
    useRoute<RouteProp<Routes, 'AddPreferredShopper'>>().params;
  const { driver } = order;
  const { name, nameInSentence } = useShopperName(driver?.id, driver?.name);
  const { mutateAsync: pair } = useAddPreferredShopperMutation(driver?.id);
  const { trackButton, trackListUpdate } = useMessageEvents(VALUES.ADD_SHOPPER);
  const goBack = useRemoveRoute();

  function skip() {
    returnToOrder(order);
    trackButton({ content: VALUES.SKIP_ADD_SHOPPER });
  }
  function add() {
    void confirmAdded(pair(), driver);
    returnToOrder(order);
    trackListUpdate({ action_type: VALUES.ADD, shopper_id: driver?.id, order_id: order.id });
    trackButton();
  }
  // Below this page lies the offer of the pass that has just been bought.
  useAndroidBackHandler(() => (didPurchaseUnlimited ? skip() : false));

  const title = didPurchaseUnlimited
    ? TEXT.ADD_PREFERRED_SHOPPER_MEMBERSHIP_TITLE
    : TEXT.ADD_PREFERRED_SHOPPER_TITLE;
  return (
    <HeroPage
      footer={
        <View style={[cls('flx-row'), { gap: 12 }]}>
          <View style={cls('flx-i')}>
            <PrimaryButton text={TEXT.ADD_PREFERRED_SHOPPER_SKIP_BUTTON} onPress={skip} />
          </View>
          <View style={cls('flx-i')}>
            <PrimaryButton
              type={BUTTON_VARIANTS.TERTIARY}
              text={TEXT.ADD_PREFERRED_SHOPPER_ADD_BUTTON}
              onPress={add}
            />
          </View>
        </View>
      }
    >
      <ShopperHero
        name={name}
        photo={driver?.image_url}
        onBack={didPurchaseUnlimited ? undefined : goBack}
      />
      <Message
        title={format(title, nameInSentence)}
        subtitle={TEXT.ADD_PREFERRED_SHOPPER_SUBTITLE}
      />
    </HeroPage>
  );
}
