import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { TextButton } from '../../components/buttons/TextButton';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { ShopperImage } from '../../orders/ShopperImage';
import { useShopperName } from '../../orders/useShopperName';
import { TEXT } from '../../text/TEXT';
import type { PreferredShopperRecord } from '../PreferredShopperRecord';

export function PreferredShopperCard({ shopperPair }: { shopperPair: PreferredShopperRecord }) {
  const { name } = useShopperName(Number(shopperPair.shopper_id), shopperPair.name);
  return (
    <View {...groupNamed(name)} style={cls('flx-row aic mh3 mv2 pa3 br2 layer_2')}>
      <ShopperImage source={{ uri: shopperPair.shopper_image_url }} name={name} showBadge />
      <View style={cls('flx-i aifs ml3')}>
        <Text style={cls('f_t2 GREY_9 mb1')}>{name}</Text>
        <TextButton
          text={TEXT.PREFERRED_SHOPPER_REMOVE_BUTTON}
          onPress={() => NavigationService.navigate('RemoveShopperModal', { shopperPair })}
        />
      </View>
    </View>
  );
}
