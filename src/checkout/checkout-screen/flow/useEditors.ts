import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../../analytics/AnalyticsService';
import { CHECKOUT_EVENTS, SUBSTITUTION_EVENTS } from '../../../analytics/vocabulary';
import { CHECKOUT_TYPE, ORDER_DELIVERY_TYPES } from '../../../config/constants';
import { NavigationService } from '../../../navigation/NavigationService';
import { getIsSavingCard, getPaymentMethods } from '../../../payments/paymentMethodsSelectors';
import { useCreateNewCard } from '../../../payments/useCreateNewCard';
import { isEqual } from '../../../state/isEqual';
import { getOrderDeliveryType } from '../../../user/userSelectors';
import { type OrderNote, setCheckoutStep } from '../../newOrderActions';
import { getNewOrderSubmitResponse } from '../../newOrderSelectors';
import type { SubstitutionOption } from '../../SubstitutionOption';
import type { CheckoutSection } from '../sections/SectionRow';
import { type CheckoutState, type Choices, getStatus } from './CheckoutState';
import type { CheckoutFlow } from './useCheckoutFlow';

const { STEP_VIEWED, STEP_COMPLETED, PAYMENT_STEP, REWARDS_STEP, SUB_PREFERENCE_STEP } =
  CHECKOUT_EVENTS;

/** Opens the screens and sheets that change a part of the order, and takes their answers. */
export function useEditors(state: CheckoutState, flow: CheckoutFlow) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const openNewCardForm = useCreateNewCard();
  const { order, previousNotes = [] } = useSelector(getNewOrderSubmitResponse);
  const savedMethods = useSelector(getPaymentMethods);
  const isSavingCard = useSelector(getIsSavingCard);
  const isPickup = useSelector(getOrderDeliveryType) === ORDER_DELIVERY_TYPES.PICKUP;
  const hasNewCard = useRef(false);

  const choose = (choice: Partial<Choices>) => flow.send({ type: 'chosen', choice });
  function enter(step: { step_rank: number; step_type: string }) {
    AnalyticsService.track(STEP_VIEWED, step);
    dispatch(setCheckoutStep(step));
  }

  async function editWindow() {
    AnalyticsService.track(CHECKOUT_EVENTS.DELIVERY_WINDOW_CLICKED);
    dispatch(setCheckoutStep(CHECKOUT_EVENTS.CHOOSE_WINDOW_STEP));
    const timeSlot = await NavigationService.pushAndWait('CartDeliveryWindows', {
      isEditing: true,
      selectedTimeSlot: state.timeSlot,
    });
    if (timeSlot && !isEqual(timeSlot, flow.getState().timeSlot)) choose({ timeSlot });
  }

  function editSubstitution() {
    NavigationService.push('CheckoutSubstitutionPreference', {
      substitutionPreference: state.substitution,
      selectionChanged(_, substitution) {
        const before = flow.getState().substitution;
        if (choose({ substitution })) trackSubstitution(before, substitution);
      },
    });
    enter(SUB_PREFERENCE_STEP);
  }

  function editInstructions() {
    const texts = new Set([...previousNotes, ...state.addedNotes].map((note) => note.notes));
    const onNoteAdded = (note: OrderNote) => void flow.send({ type: 'noteAdded', note });
    if (texts.size)
      NavigationService.push('CheckoutDeliveryInstructions', {
        notes: Array.from(texts, (notes) => ({ notes })),
        selectedNote: state.note,
        isPickup,
        onNoteAdded,
        selectionChanged(step_type, note) {
          // Never the text itself: it may be the code of a gate.
          if (choose({ note }))
            AnalyticsService.track(STEP_COMPLETED, { step_type, step_context: note && 'note' });
        },
      });
    else NavigationService.push('CheckoutDeliveryInstructionForm', { isPickup, onNoteAdded });
    AnalyticsService.track(STEP_VIEWED, CHECKOUT_EVENTS.EDIT_INSTRUCTION_STEP);
  }

  function addCard() {
    void openNewCardForm({
      onSuccess() {
        hasNewCard.current = true;
      },
    });
  }

  function editPayment() {
    // While a first card is being saved, the sheet shows that the next one has to wait.
    if (order.availableCreditCards.length || savedMethods.length || isSavingCard)
      NavigationService.push('CheckoutPaymentMethodSheet', {
        selectedCard: state.method,
        onAddNewPaymentMethod: addCard,
        selectionChanged(_, method) {
          const step_context = method.stripe_tokenization_method ?? method.brand;
          if (choose({ method }))
            AnalyticsService.track(STEP_COMPLETED, { ...PAYMENT_STEP, step_context });
        },
      });
    else addCard();
    enter(PAYMENT_STEP);
  }

  // The sheet lists the cards of the price, so it returns with the first price that knows the new one.
  const offerNewCard = useEffectEvent(() => {
    if (hasNewCard.current && navigation.isFocused()) editPayment();
    hasNewCard.current = false;
  });
  const isReady = getStatus(state) === 'ready';
  useEffect(() => {
    if (isReady) offerNewCard();
  }, [isReady]);

  function onShow(section: CheckoutSection) {
    if (flow.getState().progress) return;
    if (section === CHECKOUT_TYPE.DELIVERY_WINDOW) void editWindow();
    else if (section === CHECKOUT_TYPE.SUBSTITUTION) editSubstitution();
    else if (section === CHECKOUT_TYPE.INSTRUCTION) editInstructions();
    else editPayment();
  }

  function onChangeLoyaltyProgram(programId: number) {
    if (flow.getState().progress) return;
    NavigationService.push('LoyaltyProgramForm', {
      programId,
      onLoyaltyProgramUpdated() {
        AnalyticsService.track(STEP_COMPLETED, REWARDS_STEP);
        flow.send({ type: 'saved' });
        if (NavigationService.getCurrentRouteName() === 'LoyaltyProgramForm')
          NavigationService.pop();
      },
    });
    enter(REWARDS_STEP);
  }

  return { onShow, onChangeLoyaltyProgram };
}

function trackSubstitution(before: SubstitutionOption, chosen: SubstitutionOption) {
  AnalyticsService.track(STEP_COMPLETED, { ...SUB_PREFERENCE_STEP, step_context: chosen.text });
  AnalyticsService.track(SUBSTITUTION_EVENTS.SUBSTITUTION_PREFERENCES_UPDATED, {
    existing_preference: before.analyticsProperty,
    new_preference: chosen.analyticsProperty,
  });
}
