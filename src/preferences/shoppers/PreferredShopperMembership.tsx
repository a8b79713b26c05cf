import { type RouteProp, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { PREFERRED_SHOPPER_VALUES as VALUES } from '../../analytics/vocabulary';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { cls } from '../../components/theme/classes';
import { fetchDeliveryPassPacks } from '../../membership/ppoPassesActions';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { QUERIES } from '../../net/QUERIES';
import { queryClient } from '../../net/queryClient';
import { setPreferredShopperMarketingViewed } from '../../orders/preferredShopperMarketing';
import { useShopperName } from '../../orders/useShopperName';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { HeroPage } from './HeroPage';
import { MembershipPerks } from './MembershipPerks';
import { Message } from './Message';
import { returnToOrder } from './returnToOrder';
import { ShopperHero } from './ShopperHero';
import { useMessageEvents } from './useMessageEvents';

/** Follows the first five stars, and offers the unlimited pass as the way to keep this shopper. */
export function PreferredShopperMembership() {
  const { params } = useRoute<RouteProp<Routes, 'PreferredShopperMembership'>>();
  const { driver } = params.order;
  const { name, nameInSentence } = useShopperName(driver?.id, driver?.name);
  const dispatch = useDispatch();
  const goBack = useRemoveRoute();
  useMount(() => {
    dispatch(fetchDeliveryPassPacks());
    setPreferredShopperMarketingViewed().catch(NOOP);
  });
  const { trackButton } = useMessageEvents(VALUES.GET_LARKO_PLENARA, {
    user_flow: VALUES.ORDER_RATING_V2,
  });

  function onPurchaseSuccess() {
    void queryClient.invalidateQueries({ queryKey: [QUERIES.OLDRIN_FEATURE_TOGGLES] });
    NavigationService.navigate('AddPreferredShopper', { ...params, didPurchaseUnlimited: true });
  }
  function buy() {
    NavigationService.push('PpoPacksActionSheetOrModal', {
      initialState: 'Unlimited',
      onPurchaseSuccess,
    });
    trackButton();
  }
  function decline() {
    returnToOrder(params.order);
    trackButton({ message_name: VALUES.NO });
  }
  return (
    <HeroPage
      footer={
        <>
          <PrimaryButton text={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_PURCHASE_BUTTON} onPress={buy} />
          <PrimaryButton
            type={BUTTON_VARIANTS.TERTIARY}
            text={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_SKIP_BUTTON}
            style={cls('mt2')}
            onPress={decline}
          />
        </>
      }
    >
      <ShopperHero name={name} photo={driver?.image_url} onBack={goBack} />
      <Message
        title={format(TEXT.PREFERRED_SHOPPER_MEMBERSHIP_TITLE, nameInSentence)}
        subtitle={TEXT.PREFERRED_SHOPPER_MEMBERSHIP_SUBTITLE}
      />
      <MembershipPerks />
    </HeroPage>
  );
}
