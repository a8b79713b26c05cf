import type { OrderNote } from '../../newOrderActions';
import {
  areAlike,
  arePresent,
  type CheckoutState,
  type Choices,
  type Circumstances,
  getPriceInputs,
  getStatus,
} from './CheckoutState';

/** What the customer does to the order. */
type Change =
  | { type: 'chosen'; choice: Partial<Choices> }
  | { type: 'noteAdded'; note: OrderNote }
  | { type: 'codeTyped'; text: string }
  | { type: 'codeSubmitted' | 'codeRemoved' | 'retried' };

export type CheckoutEvent =
  | Change
  | { type: 'circumstancesRead'; circumstances: Circumstances }
  | { type: 'saved' | 'returned' | 'pricingBegan' | 'pricingFailed' | 'pricingDropped' }
  | { type: 'priced'; isCodeApplied: boolean }
  | { type: 'pressed'; isNativePay: boolean }
  | { type: 'authorised' | 'placed' | 'released' };

/** An event that does not fit the status gives the very same state back. */
export function checkoutReducer(state: CheckoutState, event: CheckoutEvent): CheckoutState {
  const status = getStatus(state);
  if (status === 'placed') return state;

  switch (event.type) {
    case 'circumstancesRead': {
      const { circumstances } = event;
      return areAlike(circumstances, state.circumstances) ? state : { ...state, circumstances };
    }
    case 'saved':
      return { ...state, saves: state.saves + 1 };
    case 'returned':
      // Not from the device's payment sheet, and no failed pricing is tried again by itself.
      return status === 'ready' || status === 'pricing'
        ? { ...state, saves: state.saves + 1 }
        : state;

    case 'pricingBegan':
      if (status !== 'stale') return state;
      return { ...state, asked: getPriceInputs(state), failed: undefined };
    case 'priced':
      return {
        ...state,
        asked: undefined,
        priced: state.asked,
        // Should a later price refuse the code, the field returns with it, whatever was typed meanwhile.
        promoInput: (event.isCodeApplied && state.submittedCode) || state.promoInput,
      };
    case 'pricingFailed':
      return { ...state, asked: undefined, failed: state.asked };
    case 'pricingDropped':
      return { ...state, asked: undefined };

    case 'pressed':
      if (status !== 'ready') return state;
      return { ...state, progress: event.isNativePay ? 'nativeSheet' : 'placing' };
    case 'authorised':
      // The sheet may have been open for long, and the price that it showed be no longer true.
      if (status !== 'nativeSheet' || !arePresent(state, state.priced)) return state;
      return { ...state, progress: 'placing' };
    case 'released':
      return { ...state, progress: undefined };
    case 'placed':
      return { ...state, progress: 'placed' };

    default:
      return state.progress ? state : change(state, event);
  }
}

function change(state: CheckoutState, event: Change): CheckoutState {
  switch (event.type) {
    case 'chosen':
      return { ...state, ...event.choice };
    case 'noteAdded':
      if (!event.note.notes) return state;
      return { ...state, addedNotes: [...state.addedNotes, event.note], note: event.note.notes };
    case 'codeTyped':
      return {
        ...state,
        promoInput: event.text,
        // A code that was wiped out must not come back with a later price.
        submittedCode: event.text.trim() ? state.submittedCode : null,
        isCodeAwaited: false,
      };
    case 'codeSubmitted':
      return submit(state, state.promoInput);
    case 'codeRemoved':
      return submit(state, '');
    case 'retried':
      return { ...state, failed: undefined };
  }
}

const submit = (state: CheckoutState, text: string): CheckoutState => ({
  ...state,
  promoInput: text,
  submittedCode: text.trim() || null,
  isCodeAwaited: true,
  failed: undefined,
});
