import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Svg } from '../../components/pictures/Svg';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { DELIVERY_FEE_WAIVED_REASONS } from '../../config/constants';
import { fetchCurrentMembershipPlan } from '../../membership/membershipActions';
import { hasCurrentPlan } from '../../membership/membershipSelectors';
import {
  fetchDeliveryPassBalance,
  fetchDeliveryPassPacks,
} from '../../membership/ppoPassesActions';
import { getArePassesKnown, getPPOPassesBalance } from '../../membership/ppoPassesSelectors';
import { TEXT } from '../../text/TEXT';
import { getIsExempt } from '../../user/userSelectors';
import { PassCutOut } from './PassCutOut';
import { PaymentSummaryLineItem } from './PaymentSummaryLineItem';

interface DeliveryFeeLineItemProps {
  isCheckout: boolean;
  value: string;
  deliveryFeeWaivedReason?: string | null;
}

/** The fee. In checkout also the plan or pass that pays it, and an offer of passes. */
export function DeliveryFeeLineItem({
  isCheckout,
  value,
  deliveryFeeWaivedReason,
}: DeliveryFeeLineItemProps) {
  const dispatch = useDispatch();
  const isKnown = useSelector(getArePassesKnown);
  const hasPlan = useSelector(hasCurrentPlan);
  const isExempt = useSelector(getIsExempt);
  const balance = useSelector(getPPOPassesBalance);
  useEffect(() => {
    if (!hasPlan) dispatch(fetchDeliveryPassPacks());
  }, [hasPlan, dispatch]);

  const hasPasses = balance !== 0;
  const isFree = value.toUpperCase() === TEXT.PAYMENT_SUMMARY_DELIVERY_FEE_FREE;
  // Perhaps the plan has ended, or the pass has gone, on another device. A small order costs a fee all the same.
  const mayBeOld = isCheckout && !isFree && (hasPlan || hasPasses);
  useEffect(() => {
    if (!mayBeOld) return;
    dispatch(fetchCurrentMembershipPlan());
    dispatch(fetchDeliveryPassBalance());
  }, [mayBeOld, dispatch]);

  const isPromotion = deliveryFeeWaivedReason === DELIVERY_FEE_WAIVED_REASONS.PROMOTION;
  const isWaived = isCheckout && (hasPlan || hasPasses) && isFree && !isPromotion;
  const offersPasses = isCheckout && isKnown && !isExempt && !hasPlan && (!isFree || hasPasses);
  const passesLeft = isPromotion ? balance : balance - 1;
  return (
    <>
      <PaymentSummaryLineItem
        lineDescription={TEXT.PAYMENT_SUMMARY_DELIVERY_FEE}
        lineValue={isWaived ? TEXT.PAYMENT_SUMMARY_DELIVERY_FEE_WAIVED : value}
        strikeItem={isWaived}
        color={isFree ? 'ORANGE_6' : undefined}
      />
      {isWaived && <PassApplied isUnlimited={hasPlan} />}
      {offersPasses && <PassCutOut passesLeft={hasPasses ? passesLeft : undefined} />}
    </>
  );
}

const PassApplied = ({ isUnlimited }: { isUnlimited: boolean }) => (
  <View style={cls('flx-row aic jcfe pb1')}>
    <Svg name={isUnlimited ? 'pass_unlimited' : 'pass_single'} size={{ width: 16, height: 11 }} />
    <Text style={cls('ml2 f_b3 GREY_8')}>
      {isUnlimited
        ? TEXT.PAYMENT_SUMMARY_PPO_PASS_APPLIED_UNLIMITED
        : TEXT.PAYMENT_SUMMARY_PPO_PASS_APPLIED}
    </Text>
  </View>
);
