import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCart } from '../../cart/useCart';
import { Image } from '../../components/pictures/Image';
import { ProgressBar } from '../../components/progress-bar/ProgressBar';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { pluralize } from '../../text/pluralize';
import { TEXT } from '../../text/TEXT';
import { FREE_DELIVERY_FROM, type getFeeStatus } from './getFeeStatus';

interface OrderStatusProps extends ReturnType<typeof getFeeStatus> {
  storeImageUrl?: string;
  storeName?: string;
  style?: StyleProp<ViewStyle>;
}

/** The head of the cart, not of an order: the store, how much is in it, and how far that is from free delivery. */
export function OrderStatus({
  storeImageUrl = '',
  storeName = '',
  statusDescription,
  hideStatus,
  displayProgressAndFee,
  deliveryType,
  style,
}: OrderStatusProps) {
  const { totalQuantity, totalValue } = useCart();
  const status = hideStatus ? '' : statusDescription;
  const logo = hideStatus ? 24 : 40;
  return (
    <View style={style}>
      <View style={[cls('flx-row aic gutter br2 bg-GREY_05'), displayProgressAndFee && ABOVE_BAR]}>
        <Image url={storeImageUrl} style={[cls('br5'), { width: logo, height: logo }]} />
        <View style={cls('flx-i ml3')}>
          <View style={cls('flx-row aic')}>
            <Text style={[cls('flx-i GREY_9'), cls(status ? 'f_c2' : 'f_c1')]}>{storeName}</Text>
            <Text style={cls('ml2 f_b2 GREY_6')}>{pluralize(totalQuantity, TEXT.ITEM)}</Text>
          </View>
          {!!status && <Text style={cls('mt1 f_b3 GREY_9')}>{status}</Text>}
        </View>
      </View>
      {displayProgressAndFee && (
        <>
          <ProgressBar attached value={totalValue} max={FREE_DELIVERY_FROM} />
          <Text style={cls('mt2 f_b3 GREY_6')}>
            {format(TEXT.SHOPPING_CART_NO_FEE, deliveryType)}
          </Text>
        </>
      )}
    </View>
  );
}

const ABOVE_BAR = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
