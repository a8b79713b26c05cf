import { useDispatch } from 'react-redux';
import { HorizontalProductCard } from '../../../catalog/HorizontalProductCard';
import { expectStrayTap } from '../../../components/buttons/isStrayTap';
import { ICONS } from '../../../components/icons/ICONS';
import { SwipeRow } from '../../../components/swipe-row/SwipeRow';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { removeProductFromFavorites } from '../../favoritesActions';
import { withoutGroupQuantity } from '../../FavoritesGroupRecord';

interface BulkAddProductCardProps {
  groupID: number;
  product: ProductRecord;
}

/** Its stepper changes the cart; a swipe shows the button that takes it out of the group. */
export function BulkAddProductCard({ groupID, product: favorite }: BulkAddProductCardProps) {
  const dispatch = useDispatch();
  const product = withoutGroupQuantity(favorite);
  const remove = () => {
    expectStrayTap(); // the next row's plus moves under the finger
    dispatch(removeProductFromFavorites(groupID, product, true));
  };
  const text = TEXT.FAVORITES_DELETE_GROUP_ITEM;
  return (
    <SwipeRow icon={ICONS.TRASH} text={text} label={`${text} ${product.name}`} onPress={remove}>
      <HorizontalProductCard product={product} extraAction={{ label: text, run: remove }} />
    </SwipeRow>
  );
}
