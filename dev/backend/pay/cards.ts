import type { Card } from '../records/orders';
import { refuse } from '../refuse';
import type { Account, World } from '../world';
import type { KeptCard } from './kept';

type UnsavedCard = Omit<KeptCard, 'id' | 'default_source'>;

export const declined = () => refuse(402, 'Your card was declined.');

export function cardRecord(kept: KeptCard): Card {
  const { declines: _, unlisted: __, ...card } = kept;
  return card;
}

/** The default first, then in order of saving. */
export const cardsOf = ({ cards = [] }: Account) => [
  ...cards.filter((card) => card.default_source),
  ...cards.filter((card) => !card.default_source),
];

export function ownCard(customer: Account, id: unknown) {
  const card = customer.cards?.find((one) => one.id === Number(id));
  if (!card) throw refuse(404);
  return card;
}

const BRANDS: Record<string, string> = {
  nofunds: 'Visa',
  amex: 'American Express',
  diners: 'Diners Club',
  jcb: 'JCB',
  unionpay: 'UnionPay',
};

/** The card behind a token of the card service: 'tok_visa_1881', 'tok_nofunds_0002', 'tok_apple_pay'. */
export function readToken(token: unknown): UnsavedCard {
  const today = new Date();
  const exp_date = `${today.getMonth() + 1}-${today.getFullYear() + 3}`;
  if (token === 'tok_apple_pay' || token === 'tok_google_pay') {
    const stripe_tokenization_method = token === 'tok_apple_pay' ? 'apple_pay' : 'google_pay';
    const card = { brand: 'Visa', last_4_digits: '4242', exp_date };
    return { ...card, stripe_tokenization_method, unlisted: true };
  }
  const [, name, last_4_digits] = /^tok_([a-z]+)_(\d{4})$/.exec(String(token)) ?? [];
  if (!name || !last_4_digits) throw declined();
  const brand = Object.hasOwn(BRANDS, name)
    ? BRANDS[name]!
    : name[0]!.toUpperCase() + name.slice(1);
  return { brand, last_4_digits, exp_date, declines: name === 'nofunds' };
}

/** A native method is kept once, however often it pays. */
export function saveCard(world: World, customer: Account, unsaved: UnsavedCard) {
  const cards = (customer.cards ??= []);
  const method = unsaved.stripe_tokenization_method;
  const known = method && cards.find((card) => card.stripe_tokenization_method === method);
  if (known) return known;
  const card = { id: world.next_ids.card++, ...unsaved, default_source: false };
  cards.push(card);
  keepADefault(customer);
  return card;
}

/** Whoever has a card of their own has a default one. */
export function keepADefault({ cards = [] }: Account) {
  if (cards.some((card) => card.default_source)) return;
  const oldest = cards.find((card) => !card.stripe_tokenization_method);
  if (oldest) oldest.default_source = true;
}
