import { useRoute } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Icon } from '../../../components/icons/Icon';
import { ICONS } from '../../../components/icons/ICONS';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { SCREEN_NAMES } from '../../../config/constants';
import { isOutOfStockNow } from '../../../products/availability';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { openInstructions } from '../openFromCard';

interface AddInstructionsButtonProps {
  product: ProductRecord;
  size?: 'large' | 'small';
  /** In place of the form, where the product is not yet settled, as a shirt without its size. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way to the form for a note and a backup. A variation can have a note only. */
export function AddInstructionsButton({
  product,
  size,
  onPress,
  style,
}: AddInstructionsButtonProps) {
  const isInCartList = useRoute().name === SCREEN_NAMES.SHOPPING_CART;
  const open = useOneShot(() => openInstructions(product));
  const isLarge = size !== 'small';
  const isDisabled = isOutOfStockNow(product);
  const color = isDisabled ? 'TEAL_LIGHT' : 'TEAL';
  const text =
    product.parent || product.parent_product_id
      ? TEXT.ADD_INSTRUCTIONS_BUTTON_TEXT_VARIATIONS
      : TEXT.ADD_INSTRUCTIONS_BUTTON_TEXT;
  return (
    <Touchable
      aria-label={text}
      disabled={isDisabled}
      hitSlop={isLarge ? undefined : REACH}
      onPress={onPress ?? open}
      style={[cls('flx-row aic br1'), cls(isLarge ? 'asc' : 'asfs'), style]}
    >
      {!isInCartList && (
        <Icon name={ICONS.ADD_NOTE} size={isLarge ? 24 : 16} color={color} style={cls('mr1')} />
      )}
      <Text style={[cls(isLarge ? 'f_bt1' : 'f_bt2'), cls(color)]}>{text}</Text>
    </Touchable>
  );
}
/** Downwards: above it lies a row's coupon. */
const REACH = { top: 6, bottom: 16, left: 8, right: 8 };
