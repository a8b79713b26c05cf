import { useDispatch } from 'react-redux';
import { cartKey, isCartInUse } from '../../cart/cartCache';
import { addToCart } from '../../cart/cartMutations';
import { findLine } from '../../cart/findLine';
import { useLines } from '../../cart/useLines';
import { explainFailure } from '../../net/explainFailure';
import { isAtLimit } from '../../products/availability';
import { isCustom } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { showItemAddedToCartToast } from '../ordersToasts';

/** Puts a receipt's product into the cart: as much as was bought, or what its purchase limit leaves. */
export function useAddAgain(product: ProductRecord) {
  const dispatch = useDispatch();
  const { name, quantity } = product;
  // The id of a special request belongs to its order.
  const item = isCustom(product) ? { name, key: name, isCustomProduct: true } : product;
  const held = useLines((lines) => findLine(lines, item)?.quantity ?? 0);

  const add = () => {
    const key = cartKey();
    void addToCart({ product: item, quantity }).then(
      (cart) => cart && isCartInUse(key) && dispatch(showItemAddedToCartToast()),
      explainFailure,
    );
  };
  return { add, isAtLimit: isAtLimit({ ...product, quantity: held }) };
}
