import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { loadMoreBuyAgainProducts } from '../buyAgainActions';
import { canLoadMorePages, getIsLoadingMore } from '../buyAgainSelectors';

/** Goes when the last page has come, and leaves the focus to that page unless the customer has moved on. */
export function LoadMoreProductsButton({ expectRows }: { expectRows: () => () => void }) {
  const dispatch = useDispatch();
  const isLoading = useSelector(getIsLoadingMore);
  const canLoadMore = useSelector(canLoadMorePages);
  const focusNewRows = useRef(NOOP);
  useEffect(() => {
    if (!canLoadMore) focusNewRows.current();
  }, [canLoadMore]);

  if (!canLoadMore) return null;
  const loadMore = () => {
    expectStrayTap(); // the first new row takes its place
    focusNewRows.current = expectRows();
    dispatch(loadMoreBuyAgainProducts());
  };
  return (
    <View style={cls('gutter')}>
      <PrimaryButton
        text={TEXT.BUY_AGAIN_LOAD_MORE_BUTTON}
        type={BUTTON_VARIANTS.SECONDARY}
        isInProgress={isLoading}
        onPress={loadMore}
        onBlur={() => (focusNewRows.current = NOOP)}
      />
    </View>
  );
}
