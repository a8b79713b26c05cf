import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { PREFERRED_SHOPPER_VALUES as VALUES } from '../../analytics/vocabulary';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { ShopperImage } from '../../orders/ShopperImage';
import { useShopperName } from '../../orders/useShopperName';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { Message } from './Message';
import { returnToOrder } from './returnToOrder';
import { useMessageEvents } from './useMessageEvents';

/** Follows one or two stars. The rating has done what it says. */
export function ShopperUnpaired() {
  const { order } = useRoute<RouteProp<Routes, 'ShopperUnpaired'>>().params;
  const { name } = useShopperName(order.driver?.id, order.driver?.name);
  const { trackButton } = useMessageEvents(VALUES.SHOPPER_UNPAIRING);
  const goBack = useRemoveRoute();

  function goOn() {
    returnToOrder(order);
    trackButton({ content: VALUES.CONTINUE });
  }
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle onDismiss={goBack} />
      <PageScrollView>
        <View style={cls('aic pt4')}>
          <ShopperImage source={{ uri: order.driver?.image_url }} name={name} />
        </View>
        <Message
          title={format(TEXT.SHOPPER_UNPAIR_TITLE, name)}
          subtitle={TEXT.SHOPPER_UNPAIR_SUBTITLE}
        />
      </PageScrollView>
      <PageFooterCTA text={TEXT.SHOPPER_UNPAIR_BUTTON} onPress={goOn} />
    </Page>
  );
}
