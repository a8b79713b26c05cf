import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { loadMoreBuyAgainProducts } from '../buyAgainActions';
import { canLoadMorePages, getIsLoading } from '../buyAgainSelectors';

/** Goes when the last page has come. */
export function LoadMoreProductsButton() {
  const dispatch = useDispatch();
  const isLoading = useSelector(getIsLoading);
  if (!useSelector(canLoadMorePages)) return null;
  return (
    <View style={cls('gutter')}>
      <PrimaryButton
        text={TEXT.BUY_AGAIN_LOAD_MORE_BUTTON}
        type={BUTTON_VARIANTS.SECONDARY}
        isInProgress={isLoading}
        onPress={() => dispatch(loadMoreBuyAgainProducts())}
      />
    </View>
  );
}
