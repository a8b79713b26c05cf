import { ActivityIndicator } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../components/buttons/buttonLook';
import { PillButton } from '../components/buttons/PillButton';
import { COLORS } from '../components/theme/colors';
import { TEXT } from '../text/TEXT';
import { PaymentMethodPill, type PaymentMethodPillProps } from './PaymentMethodPill';
import { fetchPaymentMethods } from './paymentMethodsActions';
import { getIsAwaitingPaymentMethods, getPaymentMethodsOutcome } from './paymentMethodsSelectors';

/** A payment method's pill where a saved card pays. Nobody is asked to add one before the server has said that there is none. */
export function SavedMethodPill(props: PaymentMethodPillProps) {
  const dispatch = useDispatch();
  const isAwaiting = useSelector(getIsAwaitingPaymentMethods);
  const hasFailed = useSelector(getPaymentMethodsOutcome) === 'failed';
  if (props.method || !isAwaiting) return <PaymentMethodPill {...props} />;
  return hasFailed ? (
    <PillButton
      type={BUTTON_VARIANTS.TERTIARY}
      text={TEXT.TRY_AGAIN}
      onPress={() => dispatch(fetchPaymentMethods())}
    />
  ) : (
    <ActivityIndicator color={COLORS.TEAL} aria-label="Loading" />
  );
}
