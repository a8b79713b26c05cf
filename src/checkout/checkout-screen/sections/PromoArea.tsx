import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../../analytics/AnalyticsService';
import { GENERIC_EVENTS } from '../../../analytics/vocabulary';
import { setFocus } from '../../../components/accessibility/setFocus';
import { TextButton } from '../../../components/buttons/TextButton';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Icon } from '../../../components/icons/Icon';
import { NO_RING } from '../../../components/inputs/boxLook';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { NavigationService } from '../../../navigation/NavigationService';
import { Platform } from '../../../platform/Platform';
import { TEXT } from '../../../text/TEXT';
import { setOrderPromoAttempted } from '../../newOrderActions';
import { getNewOrderPromotions, getPricingStage } from '../../newOrderSelectors';
import type { OrderPromotion } from '../../order/CheckoutOrder';
import { type CheckoutState, getIsValidatingPromo } from '../flow/CheckoutState';
import { getAppliedPromotion, getRefusal } from '../flow/promoCodes';
import type { CheckoutFlow } from '../flow/useCheckoutFlow';
import { PromoCodeInput } from './PromoCodeInput';

interface PromoAreaProps {
  state: CheckoutState;
  send: CheckoutFlow['send'];
}

/** Submitting a code takes the focus from its field. It returns here, to the answer, and not to the top of the page. */
export function PromoArea(props: PromoAreaProps) {
  const area = useRef<View>(null);
  const isValidating = getIsValidatingPromo(props.state);
  const isAlertOpen = useSelector(getPricingStage) === 'failed';
  const isFocusOwed = useRef(false);
  useEffect(() => {
    if (isValidating) isFocusOwed.current = true;
    else if (isFocusOwed.current && !isAlertOpen) {
      isFocusOwed.current = false;
      setFocus(area);
    }
  }, [isValidating, isAlertOpen]);
  return (
    <View ref={area} style={NO_RING}>
      <CodeOrField {...props} />
    </View>
  );
}

/** The code that the price has accepted; without one the field for it, at first behind a link. */
function CodeOrField({ state, send }: PromoAreaProps) {
  const dispatch = useDispatch();
  const promotions = useSelector(getNewOrderPromotions);
  const [promoEntryOpen, setPromoEntryOpen] = useState(false);
  const promotion = getAppliedPromotion({ promotions });

  function openEntry() {
    AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, {
      link_name: 'order_promo_link',
      location: 'checkout',
      platform: Platform.OS,
    });
    setPromoEntryOpen(true);
  }
  function submit(type: 'codeSubmitted' | 'codeRemoved') {
    if (send({ type })) dispatch(setOrderPromoAttempted());
  }

  if (promotion)
    return <AppliedCode promotion={promotion} onRemove={() => submit('codeRemoved')} />;
  if (!promoEntryOpen)
    return <TextButton text={TEXT.ENTER_PROMO} onPress={openEntry} style={cls('asfs mh3 mv3')} />;
  return (
    <PromoCodeInput
      promoInput={state.promoInput}
      promoErrorText={getRefusal({ promotions }, state.promoInput)}
      autoFocus={!state.isCodeAwaited} // not when it returns in place of a code
      onPromoChanged={(text) => send({ type: 'codeTyped', text })}
      onPromoSubmitted={() => submit('codeSubmitted')}
    />
  );
}

function AppliedCode({ promotion, onRemove }: { promotion: OrderPromotion; onRemove: () => void }) {
  const showTerms = useOneShot(() =>
    NavigationService.push('TermsActionSheetOrModal', { promotion }),
  );
  return (
    <View style={cls('flx-row aic jcsb mh3 mv3')}>
      <Touchable onPress={showTerms} style={{ flexShrink: 1 }}>
        <Text style={cls('f_b2 GREY_9')}>
          {TEXT.APPLIED_CODE}
          <Text style={cls('f_c2 TEAL_DARK')}>{promotion.promo_code}</Text>
        </Text>
      </Touchable>
      <Touchable
        aria-label={TEXT.REMOVE_PROMO_ARIA}
        onPress={onRemove}
        style={cls('flx-row aic ml3')}
      >
        <Text style={cls('mr1 f_b2 GREY_8')}>{TEXT.REMOVE}</Text>
        <Icon name="close" size={16} color="GREY_8" />
      </Touchable>
    </View>
  );
}
