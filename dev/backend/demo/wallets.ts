import { DAY, HOUR, instantIn } from '../instant';
import { daysAfter, localTime } from '../localTime';
import type { KeptCard, Wallet } from '../pay/kept';
import { unlimitedPass } from '../pay/unlimitedPass';
import type { Credit, Subscription } from '../records/offers';
import type { Id } from '../records/people';

const AUSTIN = 'America/Chicago';

/** Both ways of writing an expiry occur: '4-2029' and '11/28'. */
function card(id: Id, brand: string, last_4_digits: string, more?: Partial<KeptCard>): KeptCard {
  const year = new Date().getFullYear() + 2;
  const exp_date = brand === 'Visa' ? `4-${year + 1}` : `11/${year % 100}`;
  return { id, brand, last_4_digits, exp_date, default_source: false, ...more };
}
const usualCard = (id: Id) => card(id, 'Visa', '4242', { default_source: true });

const passes = (balance: number, daysLeft: number) => ({
  balance,
  expiration: localTime(daysAfter(Date.now(), daysLeft, AUSTIN), AUSTIN).date,
});

const credit = (id: Id, amount_remaining: number, daysOld: number, hoursLeft?: number): Credit => ({
  id,
  credit_type: 'Promotional credit',
  amount_remaining,
  created_at: instantIn(-daysOld * DAY),
  ...(hoursLeft !== undefined && { expiration: instantIn(hoursLeft * HOUR) }),
});

const subscription = (id: Id, daysOld: number, more: Partial<Subscription> = {}): Wallet => ({
  subscription: { ...unlimitedPass(id, 9900, daysOld), ...more },
});

function anasWallet(): Wallet {
  const lasting = credit(804, 4, 15);
  return {
    cards: [
      usualCard(901),
      card(902, 'Mastercard', '4444'),
      card(903, 'Unknown', '7777'),
      card(904, 'Visa', '0002', { declines: true }),
    ],
    passes: passes(3, 10),
    has_discounted_packs: true,
    credits: [
      credit(801, 2.5, 8, 20),
      credit(802, 2, 6, 30),
      credit(803, 3, 3, 10 * 24),
      lasting,
      { ...lasting, id: 805, amount_remaining: 1 },
      credit(806, 5, 40, -30),
    ],
    loyalty: { 81: { card_number: '4400123456' }, 82: { card_number: '5500123456' } },
    tip_position: 2,
    order_notes: [
      'The bell is broken, please knock.',
      'Leave the bags on the porch, in the shade.',
      'The gate is on the left of the house. Mind the dog.',
    ],
  };
}

function trial() {
  const end = instantIn(9 * DAY);
  return subscription(702, 5, { status: 'trialing', trial_end: end, current_period_end: end });
}

const WALLETS: Record<Id, () => Wallet> = {
  1001: anasWallet,
  1003: () => ({ cards: [] }),
  1005: () => subscription(701, 200),
  1006: trial,
  1007: () => subscription(703, 20, { refundable: true }),
  1008: () => subscription(704, 100, { plan: undefined, current_period_end: instantIn(20 * DAY) }),
  1015: () => ({ credits: [{ ...credit(807, 10, 25, 5 * 24), credit_type: 'Healthy Choice' }] }),
  1019: () => ({
    cards: [usualCard(922), card(930, 'Visa', '4242', { stripe_tokenization_method: 'apple_pay' })],
  }),
  1020: () => ({ passes: passes(1, 3), tip_position: -2 }),
};

/** One card, from 905 for customer 1002 on, and nothing else, unless told otherwise. */
export const demoWallet = (customerId: Id): Wallet => ({
  cards: [usualCard(905 + customerId - 1002)],
  ...WALLETS[customerId]?.(),
});
