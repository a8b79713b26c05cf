import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';
import type { TouchableProps } from '../components/buttons/Touchable';
import { BlendingIcon, type ColorBlend } from '../components/icons/BlendingIcon';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { WithBadge } from '../components/icons/WithBadge';
import { HeaderRight } from '../components/page-header/Header';
import { HeaderButton } from '../components/page-header/HeaderButton';
import type { Color } from '../components/theme/colors';
import { NavigationService } from '../navigation/NavigationService';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { useCartProducts } from './useCartProducts';

interface HeaderCartButtonProps extends Omit<TouchableProps, 'children'> {
  color?: Color | ColorBlend;
}

/** Says how many different products the cart holds, and leads to it unless `onPress` does something else. */
export function HeaderCartButton({ color = 'BLACK', onPress, ...props }: HeaderCartButtonProps) {
  const navigation = useNavigation();
  const count = useCartProducts().data?.products.size ?? 0;
  return (
    <HeaderButton
      accessibilityLabel={format(TEXT.PRODUCTS_IN_CART, count)}
      onPress={onPress ?? (() => navigation.navigate('Cart'))}
      {...props}
    >
      <WithBadge badgeCount={count}>
        {typeof color === 'string' ? (
          <Icon name={ICONS.SHOPPING_CART} size={24} color={color} />
        ) : (
          <BlendingIcon name={ICONS.SHOPPING_CART} size={24} color={color} />
        )}
      </WithBadge>
    </HeaderButton>
  );
}
HeaderCartButton.displayName = 'HeaderCartButton';

/** The button in the right slot of a header. `onPress` runs before the cart opens. */
export function HeaderRightCartButton({ onPress, ref }: { onPress?: () => void; ref?: Ref<View> }) {
  const openCart = () => {
    onPress?.();
    NavigationService.navigate('Cart');
  };
  return (
    <HeaderRight ref={ref}>
      <HeaderCartButton onPress={openCart} />
    </HeaderRight>
  );
}
HeaderRightCartButton.displayName = 'HeaderRightCartButton';
