import { SUBSTITUTION_OPTIONS } from '../../../config/constants';
import type { PaymentMethodRecord } from '../../../payments/PaymentMethodRecord';
import { isEqual } from '../../../state/isEqual';
import type { OrderNote } from '../../newOrderActions';
import { areSameOrderLines, type OrderLineRequest } from '../../order/orderLines';
import type { SubstitutionOption } from '../../SubstitutionOption';
import type { TimeSlot } from '../../TimeSlot';

/** What a price depends on without being chosen at checkout. */
export interface Circumstances {
  lines: OrderLineRequest[];
  addressId: number | undefined;
  passes: number;
  hasPlan: boolean;
  isTipAllowed: boolean;
  /** Dollars. It counts until the customer chooses a tip. */
  preferredTip: number | null;
}

/** All that a price depends on. */
export interface PriceInputs extends Omit<Circumstances, 'isTipAllowed' | 'preferredTip'> {
  timeSlot: TimeSlot | undefined;
  tip: number | null;
  code: string | null;
  saves: number;
}

/** What the customer has chosen. A method or a tip is here only when they chose it themselves. */
export interface Choices {
  timeSlot?: TimeSlot;
  method?: PaymentMethodRecord;
  tip?: number;
  substitution: SubstitutionOption;
  note?: string;
}

export interface CheckoutState extends Choices {
  circumstances: Circumstances;
  addedNotes: OrderNote[];
  promoInput: string;
  submittedCode: string | null;
  /** A code was submitted or removed, and nothing was typed since. */
  isCodeAwaited: boolean;
  /** How often the server got, or may have got, something that the price counts: a card, a reward program, a coupon, passes. */
  saves: number;
  /** The inputs of the price that is shown, of the pricing that runs, and of the one that failed last. */
  priced?: PriceInputs;
  asked?: PriceInputs;
  failed?: PriceInputs;
  /** How far the order has come since the press. */
  progress?: 'nativeSheet' | 'placing' | 'placed';
}

export const beginCheckout = (
  circumstances: Circumstances,
  timeSlot?: TimeSlot,
): CheckoutState => ({
  circumstances,
  timeSlot,
  substitution: SUBSTITUTION_OPTIONS[0],
  addedNotes: [],
  promoInput: '',
  submittedCode: null,
  isCodeAwaited: false,
  saves: 0,
});

export function getPriceInputs(state: CheckoutState): PriceInputs {
  const { isTipAllowed, preferredTip, ...given } = state.circumstances;
  return {
    ...given,
    timeSlot: state.timeSlot,
    tip: isTipAllowed ? (state.tip ?? preferredTip) : null,
    code: state.submittedCode,
    saves: state.saves,
  };
}

export const areAlike = <Inputs extends { lines: OrderLineRequest[] }>(
  one: Inputs,
  other: Inputs,
) =>
  areSameOrderLines(one.lines, other.lines) &&
  isEqual({ ...one, lines: 0 }, { ...other, lines: 0 });

/** Are these the inputs of this moment? */
export const arePresent = (state: CheckoutState, inputs: PriceInputs | undefined) =>
  !!inputs && areAlike(inputs, getPriceInputs(state));

/**
 * ```
 * stale ──▶ pricing ──▶ ready ──(▶ nativeSheet)──▶ placing ──▶ placed
 *   ▲          │         │ ▲            │             │
 *   │          ▼         │ └────────────┴─────────────┘ cancelled, refused, lost
 *   ├─────── failed      │
 *   └────────────────────┘ another input; from "failed" also a retry
 * ```
 * Before the press the status is not kept but follows from the inputs, so no change can be missed.
 */
export function getStatus(state: CheckoutState) {
  if (state.progress) return state.progress;
  if (state.asked) return 'pricing';
  if (arePresent(state, state.priced)) return 'ready';
  return arePresent(state, state.failed) ? 'failed' : 'stale';
}

export const getIsValidatingPromo = (state: CheckoutState) =>
  state.isCodeAwaited &&
  state.submittedCode !== (state.priced?.code ?? null) &&
  getStatus(state) !== 'failed';
