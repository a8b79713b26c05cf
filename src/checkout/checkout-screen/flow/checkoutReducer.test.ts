/*
 * Tells the rules of checkout as short stories. `after` splits a story into names, looks each up
 * in `EVENTS` and folds them through `checkoutReducer`, starting from a fresh checkout. The tests
 * then compare what follows from the final state: its status, its price inputs or the promo field.
 * No request runs, so a race is simply an order of words, such as a change between "ask" and
 * "answer".
 */
import type { TimeSlot } from '../../TimeSlot';
import { type CheckoutEvent, checkoutReducer } from './checkoutReducer';
import { beginCheckout, type Circumstances, getPriceInputs, getStatus } from './CheckoutState';

/**
 * Builds a new array on each call, so "sameCart" is equal to the first cart but not identical to
 * it. A comparison by reference would fail that story.
 */
const milk = (requested_qty: number): Circumstances['lines'] => [
  { requested_product_id: 1, requested_qty, notes: '', requested_product_type: 'Product' },
];
const USUAL: Circumstances = {
  lines: milk(1),
  addressId: 7,
  passes: 3,
  hasPlan: false,
  isTipAllowed: true,
  preferredTip: null,
};
/**
 * Spreads over `USUAL`, not over the state so far: a later read undoes an earlier one. After
 * "otherCart passes" the quantity is 1 again and the passes are 2.
 */
const read = (other: Partial<Circumstances>): CheckoutEvent => ({
  type: 'circumstancesRead',
  circumstances: { ...USUAL, ...other },
});

/**
 * Keys are the words of the stories, so they can't contain a space. The spaces around SAVE are
 * deliberate: the code is expected without them.
 */
const EVENTS: Record<string, CheckoutEvent> = {
  ask: { type: 'pricingBegan' },
  answer: { type: 'priced', isCodeApplied: false },
  accept: { type: 'priced', isCodeApplied: true },
  fail: { type: 'pricingFailed' },
  drop: { type: 'pricingDropped' },
  retry: { type: 'retried' },
  tip5: { type: 'chosen', choice: { tip: 5 } },
  tip0: { type: 'chosen', choice: { tip: 0 } },
  window: { type: 'chosen', choice: { timeSlot: { time_slot_id: 2 } as TimeSlot } },
  method: { type: 'chosen', choice: { method: { id: 9 } } },
  note: { type: 'noteAdded', note: { notes: 'Ring.' } },
  type: { type: 'codeTyped', text: ' SAVE ' },
  typeOn: { type: 'codeTyped', text: 'SAVED' },
  wipe: { type: 'codeTyped', text: '' },
  submit: { type: 'codeSubmitted' },
  remove: { type: 'codeRemoved' },
  save: { type: 'saved' },
  return: { type: 'returned' },
  sameCart: read({ lines: milk(1) }),
  otherCart: read({ lines: milk(2) }),
  passes: read({ passes: 2 }),
  plan: read({ hasPlan: true }),
  prefer10: read({ preferredTip: 10 }),
  forbidTip: read({ isTipAllowed: false }),
  press: { type: 'pressed', isNativePay: false },
  pressNative: { type: 'pressed', isNativePay: true },
  authorise: { type: 'authorised' },
  refuse: { type: 'released' },
  succeed: { type: 'placed' },
};

/**
 * Words need exactly one space between them and must be keys of `EVENTS`; the `!` checks nothing
 * at run time.
 */
const after = (story: string) =>
  story
    .split(' ')
    .reduce((state, name) => checkoutReducer(state, EVENTS[name]!), beginCheckout(USUAL));

// In "ask tip5 answer" the answer belongs to the tip of the ask, null, while the present tip is 5,
// hence "stale". A second "ask" before the answer changes nothing, or "ask tip5 ask answer" would
// end "ready". During an order, choices are ignored but circumstances are still read: after
// "refuse" the tip leaves the price "ready", the passes make it "stale".
test.each([
  // Whatever a price depends on outdates it, and nothing else does.
  ...[
    'tip5',
    'tip0',
    'window',
    'type submit',
    'save',
    'return',
    'otherCart',
    'passes',
    'plan',
    'prefer10',
  ].map((change) => [`ask answer ${change}`, 'stale']),
  ['ask answer method note type sameCart', 'ready'],
  ['tip5 ask answer tip0 tip5', 'ready'],
  ['ask fail return', 'failed'],
  ['ask answer pressNative return authorise', 'placing'],
  // A change during a pricing is not lost, however that one ends.
  ['ask tip5', 'pricing'],
  ['ask tip5 answer', 'stale'],
  ['ask tip5 ask answer', 'stale'],
  ['ask save answer', 'stale'],
  ['ask tip5 fail', 'stale'],
  ['ask drop', 'stale'],
  ['ask tip5 answer ask answer', 'ready'],
  // A failure waits for the customer.
  ['ask answer tip5 ask fail sameCart method ask', 'failed'],
  ['ask fail retry', 'stale'],
  ['type submit ask fail submit', 'stale'],
  // Only a true price is placed.
  ['press', 'stale'],
  ['ask press', 'pricing'],
  ['ask answer tip5 ask fail pressNative', 'failed'],
  ['ask answer press pressNative', 'placing'],
  ['ask answer press passes ask', 'placing'],
  ['ask answer press tip5 window type submit refuse', 'ready'],
  ['ask answer press passes refuse', 'stale'],
  ['ask answer pressNative authorise', 'placing'],
  ['ask answer pressNative otherCart authorise', 'nativeSheet'],
  ['ask answer press succeed otherCart passes ask refuse press', 'placed'],
])('after "%s" checkout is %s', (story, status) => {
  expect(getStatus(after(story))).toBe(status);
});

// A chosen tip of 0 beats the preferred 10, so the fallback must test for null, not for falsy.
// Where tips aren't allowed, even a chosen 5 gives null.
test.each([
  ['prefer10', { tip: 10 }],
  ['tip0 prefer10', { tip: 0 }],
  ['tip5 forbidTip', { tip: null }],
  ['type', { code: null }],
  ['type submit typeOn', { code: 'SAVE' }],
  ['type submit wipe', { code: null }],
  ['type submit ask accept remove', { code: null }],
])('after "%s" the next price is for %j', (story, inputs) => {
  expect(getPriceInputs(after(story))).toMatchObject(inputs);
});

// The field reads SAVED when the answer for SAVE arrives, and accepting puts SAVE back.
test('the field holds the accepted code again, should it have to return', () => {
  expect(after('type submit ask typeOn accept').promoInput).toBe('SAVE');
});
