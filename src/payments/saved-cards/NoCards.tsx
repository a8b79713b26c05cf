import { ActivityIndicator } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EmptyState } from '../../components/feedback/EmptyState';
import { RetryBox } from '../../components/feedback/RetryBox';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import emptyPaymentMethods from '../../images/empty-payment-methods.png';
import { TEXT } from '../../text/TEXT';
import { fetchPaymentMethods } from '../paymentMethodsActions';
import { getPaymentMethodsOutcome } from '../paymentMethodsSelectors';

/** Stands in place of an empty list. Only the server can say that no card is saved. */
export function NoCards({ onAdd }: { onAdd: () => void }) {
  const dispatch = useDispatch();
  const outcome = useSelector(getPaymentMethodsOutcome);
  if (!outcome)
    return (
      <ActivityIndicator size="large" color={COLORS.TEAL} aria-label="Loading" style={cls('mt5')} />
    );
  if (outcome === 'failed')
    return <RetryBox onRetry={() => dispatch(fetchPaymentMethods())} style={cls('ma3')} />;
  return (
    <EmptyState
      image={emptyPaymentMethods}
      text={TEXT.VIEW_PAYMENT_METHODS_NO_RESULTS_TEXT}
      subText={TEXT.VIEW_PAYMENT_METHODS_NO_RESULTS_SUBTEXT}
      actionButtonText={TEXT.VIEW_PAYMENT_METHODS_ADD_CARD}
      actionButtonOnPress={onAdd}
      actionButtonStyle={cls('min-wp40')}
      style={cls('gutter pt4')}
    />
  );
}
