import type { Ref } from 'react';
import { View } from 'react-native';
import { useIsChanging } from '../../cart/useIsChanging';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Icon } from '../../components/icons/Icon';
import { useIsLandscape } from '../../components/layout/useIsLandscape';
import { useIsLasting } from '../../components/overlays/useIsLasting';
import { PageFooter } from '../../components/page/PageFooter';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { currencyFormat } from '../../text/currencyFormat';
import { TEXT } from '../../text/TEXT';

/** A change that is answered sooner does not let the subtotal blink. */
const UNNOTICED_MS = 300;

interface ShoppingCartFooterProps {
  buttonRef: Ref<View>;
  /** The subtotal, in dollars. */
  cartTotal: number;
  /** The subtotal is not known just now. */
  isCartFetching: boolean;
  hasFreeDelivery: boolean;
  isDisabled: boolean;
  /** A price is on its way; a second one would not be asked for. */
  isPricing: boolean;
  onPress: () => void;
}

export function ShoppingCartFooter({
  buttonRef,
  cartTotal,
  isCartFetching,
  hasFreeDelivery,
  isDisabled,
  isPricing,
  onPress,
}: ShoppingCartFooterProps) {
  const isLandscape = useIsLandscape();
  const isOld = useIsLasting(useIsChanging(), UNNOTICED_MS);
  return (
    <PageFooter style={cls('flx-row aic')}>
      <View accessible style={[cls('flx-i'), isTablet && { minWidth: '65%' }]}>
        <Text style={cls('f_b3 GREY_6')}>{TEXT.CART_PRICE_TITLE}</Text>
        {isCartFetching ? (
          <Text style={cls('f_t2 GREY_3')}>$00.00</Text>
        ) : (
          <Text style={cls(isOld ? 'f_t2 GREY_6' : 'f_t2 GREY_9')}>
            {currencyFormat(cartTotal)}
          </Text>
        )}
        {hasFreeDelivery && (
          <View style={cls('flx-row aic')}>
            <Icon name="gift" size={16} color="ORANGE_6" />
            <Text style={cls('ml1 f_c3 ORANGE_6')}>{TEXT.FREE_DELIVERY_TEXT}</Text>
          </View>
        )}
      </View>
      <View style={[cls('flx-i'), isLandscape && cls('min-wp20')]}>
        <PrimaryButton
          ref={buttonRef}
          text={TEXT.SHOPPING_CART_CHECKOUT}
          disabled={isDisabled}
          isInProgress={isPricing}
          onPress={onPress}
        />
      </View>
    </PageFooter>
  );
}
