import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { useCart } from '../../cart/useCart';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { withHaptic } from '../../components/buttons/withHaptic';
import { RowDivider } from '../../components/layout/RowDivider';
import { showYesNoAlert } from '../../components/overlays/alerts';
import { cls } from '../../components/theme/classes';
import { SpecialRequestBanner } from '../../my-items/SpecialRequestBanner';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { TEXT } from '../../text/TEXT';
import { getRequiresMinimumDeliveryFee } from '../../user/userSelectors';
import { FreeDeliveryPromotionCard } from './FreeDeliveryPromotionCard';
import { getFeeStatus } from './getFeeStatus';
import { OrderStatus } from './OrderStatus';

/** A cart with something in it: the store and its fee, the lines, and the way to be rid of them. */
export function CartContent({ freeDelivery }: { freeDelivery?: PromotionRecord }) {
  const { products, totalValue, isHealthyChoice, clearCart } = useCart();
  const { store, isPickup } = useGroceryStore();
  const status = getFeeStatus({
    subtotal: totalValue,
    store,
    isPickUp: isPickup,
    isMember: useSelector(getRequiresMinimumDeliveryFee),
    showsPromotion: Boolean(freeDelivery),
  });
  const askToEmpty = () =>
    showYesNoAlert({
      title: TEXT.CART_EMPTY_CART_CONFIRMATION_TITLE,
      body: TEXT.CART_EMPTY_CART_CONFIRMATION_BODY,
      yesCallBack: clearCart,
    });

  return (
    <Analytics source={PRODUCT_SOURCES.CART}>
      <OrderStatus
        {...status}
        storeImageUrl={store.circularImageUrl}
        storeName={store.name}
        style={cls('mh3 mt2')}
      />
      {freeDelivery && <FreeDeliveryPromotionCard promotion={freeDelivery} />}
      {[...products.values()].map((product, index) => (
        <Fragment key={product.key}>
          {index > 0 && <RowDivider />}
          <HorizontalProductCard product={product} isHealthyChoiceCustomer={isHealthyChoice} />
        </Fragment>
      ))}
      <SpecialRequestBanner />
      <PillButton
        type={BUTTON_VARIANTS.SECONDARY}
        text={TEXT.CART_EMPTY_CART}
        onPress={withHaptic(askToEmpty)}
        style={cls('asc mt3 mb4')}
      />
      <RowDivider />
    </Analytics>
  );
}
