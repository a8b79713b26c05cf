import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RetryBox } from '../../components/feedback/RetryBox';
import { Spinner } from '../../components/feedback/Spinner';
import { cls } from '../../components/theme/classes';
import type { BuyAgainAction } from '../buyAgainActions';
import { getIsLoading } from '../buyAgainSelectors';

/** Stands in place of a list that could not be read, until it has been. */
export function LoadAgain({ load }: { load: () => BuyAgainAction }) {
  const dispatch = useDispatch();
  const isLoading = useSelector(getIsLoading);
  return (
    <View style={cls('gutter')}>
      {isLoading ? <Spinner /> : <RetryBox onRetry={() => dispatch(load())} />}
    </View>
  );
}
