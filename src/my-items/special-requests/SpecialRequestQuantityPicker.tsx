import type { Ref } from 'react';
import { View } from 'react-native';
import { StepperButton } from '../../components/buttons/StepperButton';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

interface QuantityPickerProps {
  qty: number;
  inc: () => void;
  dec: () => void;
  incrementRef?: Ref<View>;
}

/** How many of a request the cart or the open order holds. */
export function SpecialRequestQuantityPicker({ qty, inc, dec, incrementRef }: QuantityPickerProps) {
  const { isOrderContext } = useCurrentContext();
  const where = isOrderContext
    ? TEXT.SHOPPING_CART_IN_ORDER_LABEL
    : TEXT.SHOPPING_CART_IN_CART_LABEL;
  return (
    <View style={[cls('flx-row aic jcsb asc wp100 br2 bg-GREY_1'), AS_WIDE_AS_A_BUTTON]}>
      <StepperButton
        icon={qty > 1 ? ICONS.MINUS : ICONS.TRASH}
        aria-label={TEXT.QUANTITY_PICKER_COMPONENT_DECREMENT_ARIA_LABEL}
        onPress={dec}
      />
      <View
        accessible
        role="status"
        aria-label={format(TEXT.QUANTITY_PICKER_COMPONENT_QUANTITY_ARIA_LABEL, qty)}
      >
        <Text style={cls('f_c1 GREY_9')}>{`${qty} ${where}`}</Text>
      </View>
      <StepperButton
        ref={incrementRef}
        icon={ICONS.PLUS}
        aria-label={TEXT.QUANTITY_PICKER_COMPONENT_INCREMENT_ARIA_LABEL}
        onPress={inc}
      />
    </View>
  );
}

const AS_WIDE_AS_A_BUTTON = { maxWidth: 500 };
