import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useProduct } from '../cart/useProduct';
import { tellLostStep } from '../catalog/catalogToasts';
import { useChosenVariation } from '../catalog/useChosenVariation';
import { NavigationService } from '../navigation/NavigationService';
import { isVariationParent } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';
import { pieceSize, roundQuantity } from '../products/quantities';
import { getCurrentContext } from '../shopping/contextSelectors';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import type { CouponRecord } from './CouponRecord';

/** How many pieces of a product a clipped coupon still needs, and the button that adds them. */
export function useCouponShortfall(
  { applied_product_quantity: needed = 0, active = 0 }: Partial<CouponRecord>,
  product: ProductRecord,
  onAdd = NOOP,
) {
  const context = useSelector(getCurrentContext);
  const { chosen, isChoiceMissing, askForChoice } = useChosenVariation(product);
  const { incrementProduct } = useProduct(chosen);
  const { normalizedQuantity: held, quantity, purchaseLimit = Infinity, outOfStock } = chosen;

  // The server's count at the last press, and the pieces that made up for the rest.
  const [added, setAdded] = useState<{ active: number; held: number }>();
  if (added && added.active !== active) setAdded(undefined);

  // The server's count knows the other products, but lags behind this one's line.
  const isBeingCounted = added && held >= added.held;
  const missing = isBeingCounted ? 0 : Math.max(0, needed - Math.max(active, held));
  const size = pieceSize(chosen);
  // Each color and size has a limit of its own.
  const isUndecided = isChoiceMissing || isVariationParent(chosen);
  const left = isUndecided
    ? missing
    : size && Math.floor(roundQuantity((purchaseLimit - quantity) / size));
  // The shop may have lowered the limit below what is in the cart.
  const offered = Math.max(0, Math.min(missing, left));

  const press = () => {
    if (isChoiceMissing) return askForChoice();
    // Where there is nothing to choose from, as in the coupon's sheet.
    if (isUndecided)
      return NavigationService.push('VariationPickerActionSheetOrModal', { product });
    onAdd();
    setAdded({ active, held: held + offered });
    const change = incrementProduct({ quantity: roundQuantity(offered * size) });
    return void change?.catch(tellLostStep(chosen.name));
  };
  return {
    /** 0 also while the server counts what was added. */
    missing,
    /** None for plain weight, of which more does not count for more. */
    button: size > 0 && {
      text: format(TEXT.ADD_COUPON_TO_CONTEXT, offered || missing, context),
      disabled: outOfStock || (missing > 0 && left < 1),
      onPress: press,
    },
  };
}
