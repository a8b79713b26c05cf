import { type RouteProp, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { CHECKOUT_EVENTS } from '../../analytics/vocabulary';
import { useMount } from '../../components/hooks/useMount';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { setAlcoholAsAccepted, setCheckoutStep } from '../newOrderActions';
import { AlcoholTerms } from './AlcoholTerms';

const { ALCOHOL_TERMS_STEP, STEP_COMPLETED } = CHECKOUT_EVENTS;

const trackAnswer = (isAccepted: boolean) =>
  AnalyticsService.track(STEP_COMPLETED, {
    ...ALCOHOL_TERMS_STEP,
    step_context: String(isAccepted),
  });

export function AlcoholTermsScreen() {
  const dispatch = useDispatch();
  const resolve = useRoute<RouteProp<Routes, 'AlcoholTerms'>>().params?.resolve;
  const close = useRemoveRoute();
  const isAboveCheckout = usePreviousRouteName() === 'Checkout';
  useMount(() => {
    if (!resolve) dispatch(setCheckoutStep(ALCOHOL_TERMS_STEP));
  });

  if (resolve)
    return (
      <AlcoholTerms
        goBack={close}
        goToCheckout={() => {
          resolve(true);
          close();
        }}
      />
    );

  function decline() {
    trackAnswer(false);
    close();
  }
  function accept() {
    trackAnswer(true);
    dispatch(setAlcoholAsAccepted());
    close();
    // Checkout asks for the terms too, when they are missing. It has its window already.
    if (!isAboveCheckout) NavigationService.navigate('CartDeliveryWindows');
  }

  return <AlcoholTerms goBack={decline} goToCheckout={accept} />;
}
