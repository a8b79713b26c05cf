import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { getCart } from '../../cart/cartCache';
import { clearCart } from '../../cart/cartMutations';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { withHaptic } from '../../components/buttons/withHaptic';
import { RowDivider } from '../../components/layout/RowDivider';
import { showYesNoAlert } from '../../components/overlays/alerts';
import { cls } from '../../components/theme/classes';
import { SpecialRequestBanner } from '../../my-items/SpecialRequestBanner';
import { TEXT } from '../../text/TEXT';

/** What stands below the cart's lines: a way to ask for what the store lacks, and the way to be rid of them all. */
export const CartEnd = () => (
  <Analytics source={PRODUCT_SOURCES.CART}>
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

function askToEmpty() {
  const shown = getCart(); // behind the question, what another device has added is not seen
  showYesNoAlert({
    title: TEXT.CART_EMPTY_CART_CONFIRMATION_TITLE,
    body: TEXT.CART_EMPTY_CART_CONFIRMATION_BODY,
    yesCallBack: () => clearCart(shown),
  });
}
