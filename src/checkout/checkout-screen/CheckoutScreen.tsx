/*
 * Joins one checkout state to everything that reads or changes it. `useCheckoutFlow` yields the
 * state and the `flow`; the hooks for editing, pricing and submitting are given that `flow`, while
 * `Checkout` and `CheckoutFooter` draw the state and report back through it. The header, the
 * submit hook and a cart that is gone share `backToCart` as their way out, which does nothing once
 * an order is in progress.
 */
import {
  type RouteProp,
  StackActions,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useActionTrace } from '../../analytics/useActionTrace';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { useCart } from '../../cart/useCart';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { ACTION_TRACING } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { getNewOrderPlacing } from '../newOrderSelectors';
import { usePaymentMethod } from '../usePaymentMethod';
import { Checkout } from './Checkout';
import { CheckoutFooter } from './CheckoutFooter';
import { getStatus } from './flow/CheckoutState';
import { useCheckoutFlow } from './flow/useCheckoutFlow';
import { useEditors } from './flow/useEditors';
import { useIsCartGone } from './flow/useIsCartGone';
import { usePassOffer } from './flow/usePassOffer';
import { usePricing } from './flow/usePricing';
import { useSubmitOrder } from './flow/useSubmitOrder';
import type { PhoneField } from './sections/CheckoutPhoneInput';

/** Where an order is reviewed and placed. Its states are drawn in `flow/CheckoutState`. */
export function CheckoutScreen() {
  useComponentTrace('Checkout');
  const isBusy = useSelector(getNewOrderPlacing);
  useActionTrace(ACTION_TRACING.PLACING_ORDER, { startCondition: isBusy, stopCondition: !isBusy });

  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'Checkout'>>();
  const [state, flow] = useCheckoutFlow(params?.selectedTimeSlot);
  // `state.method` is undefined until the customer picks one here. Pricing, drawing and submitting
  // take this one result, so they can't disagree about the card.
  const method = usePaymentMethod(state.method);
  const editors = useEditors(state, flow);
  const hasZeroPacksBalance = usePassOffer(state);
  const phoneField = useRef<PhoneField>(null);

  const isCartGone = useIsCartGone();
  const canBePriced = useCart().isLoaded && !isCartGone && !!state.circumstances.addressId;
  // True only while the status is "stale": a running pricing lowers it, and a failed one keeps it
  // low until an input changes or `retried` is sent. Without that, a failure would be asked again
  // at once.
  usePricing(flow, canBePriced && getStatus(state) === 'stale', method);

  /** Not with an order on its way: what was changed in the cart then would be lost. */
  function backToCart() {
    // Asks the flow, not the `state` of this render, which may be older than the press.
    if (!flow.getState().progress) navigation.dispatch(StackActions.popTo('ShoppingCart'));
  }
  const leave = useEffectEvent(() => {
    // It lies above the cart, and would stay there.
    if (NavigationService.getCurrentRouteName() === 'CheckoutPaymentMethodSheet')
      NavigationService.pop();
    backToCart();
  });
  // "placed" is progress too, so a cart that is gone after a successful order doesn't send the
  // customer back. If the order is released instead, this turns true and the effect runs then.
  const mustLeave = isCartGone && !state.progress;
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  // The button that orders lies where "Save" was.
  const isFocused = useIsFocused();
  // Runs on each return of focus, not just on mount, since an editor above this screen can close
  // many times.
  useEffect(() => {
    if (isFocused) expectStrayTap({ isCostly: true });
  }, [isFocused]);

  const submitOrder = useSubmitOrder(flow, method, { backToCart, phoneField });

  return (
    <Page>
      <DismissablePageHeaderWithSubtitle title={TEXT.VIEW_CHECKOUT_TITLE} onDismiss={backToCart} />
      <PageKeyboardAwareScrollView enableResetScrollToCoords={false}>
        <Checkout
          ref={phoneField}
          state={state}
          send={flow.send}
          selectedCard={method}
          hasZeroPacksBalance={hasZeroPacksBalance}
          {...editors}
        />
      </PageKeyboardAwareScrollView>
      <CheckoutFooter
        state={state}
        selectedCard={method}
        onRetry={() => flow.send({ type: 'retried' })}
        onSubmit={submitOrder}
      />
    </Page>
  );
}
