import { useDispatch, useSelector } from 'react-redux';
import { EmptyState } from '../../components/feedback/EmptyState';
import { RetryBox } from '../../components/feedback/RetryBox';
import { Spinner } from '../../components/feedback/Spinner';
import { cls } from '../../components/theme/classes';
import emptyPaymentMethods from '../../images/empty-payment-methods.png';
import { TEXT } from '../../text/TEXT';
import { fetchPaymentMethods } from '../paymentMethodsActions';
import { getPaymentMethodsOutcome } from '../paymentMethodsSelectors';

/** Stands in place of an empty list. Only the server can say that no card is saved. */
export function NoCards({ onAdd }: { onAdd: () => void }) {
  const dispatch = useDispatch();
  const outcome = useSelector(getPaymentMethodsOutcome);
  if (!outcome) return <Spinner />;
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
