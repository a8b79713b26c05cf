import { View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { TEXT } from '../../../text/TEXT';
import { ShopperTipOptions } from '../../ShopperTipOptions';

interface ShopperTipProps {
  subTotal: number;
  tip: number | null;
  onChange: (dollars: number) => void;
}

export const ShopperTip = ({ subTotal, tip, onChange }: ShopperTipProps) => (
  <View style={cls('gutter-h')}>
    <Text style={cls('mv3 f_b2 GREY_8')}>{TEXT.SHOPPER_PRE_TIP_GOES_TO_SHOPPER_CHECKOUT_COPY}</Text>
    <ShopperTipOptions
      addNotNowOption
      subTotal={subTotal}
      tipValue={tip ?? undefined}
      onTipValueChange={({ value }) => onChange(value)}
    />
    <Text style={cls('mt3 f_b3 GREY_6')}>
      {TEXT.SHOPPER_PRE_TIP_TWO_HOURS_TO_CHANGE_CHECKOUT_COPY}
    </Text>
  </View>
);
