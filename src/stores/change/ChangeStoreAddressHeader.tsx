import { View } from 'react-native';
import type { CustomerAddress } from '../../addresses/CustomerAddress';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

interface ChangeStoreAddressHeaderProps {
  address: Partial<CustomerAddress>;
  label: string;
  /** Leads to the other addresses. Without it there is no button. */
  onChange?: () => void;
}

/** The address that the stores below serve. */
export const ChangeStoreAddressHeader = ({
  address: { street1, city, state, zip_code },
  label,
  onChange,
}: ChangeStoreAddressHeaderProps) => (
  <>
    <View style={[cls('flx-row aic gutter'), { minHeight: 104 }]}>
      <View accessible style={cls('flx-i pr3')}>
        <Text style={cls('f_b2 GREY_6')}>{label}</Text>
        <Text style={cls('f_c1 GREY_9')}>{street1}</Text>
        <Text style={cls('f_b2 GREY_9')}>{[city, state, zip_code].filter(Boolean).join(', ')}</Text>
      </View>
      {onChange && (
        <PillButton
          type={BUTTON_VARIANTS.TERTIARY}
          text={TEXT.PILL_BUTTON_CHANGE}
          onPress={onChange}
        />
      )}
    </View>
    <VerticalDividerLine />
  </>
);
