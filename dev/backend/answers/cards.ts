import { isUpcoming, ordersOf } from '../orders/orderRecord';
import { cardRecord, cardsOf, keepADefault, ownCard, readToken, saveCard } from '../pay/cards';
import type { KeptCard } from '../pay/kept';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { Account, World } from '../world';

function makeDefault(customer: Account, chosen: KeptCard) {
  for (const card of cardsOf(customer)) card.default_source = card === chosen;
}

export const readAll = (_: World, { customer }: CustomerRequest) => ({
  credit_cards: cardsOf(customer)
    .filter((card) => !card.unlisted)
    .map(cardRecord),
});

export const read = (_: World, { customer, ids }: CustomerRequest) =>
  cardRecord(ownCard(customer, ids[0]));

export function create(world: World, { customer, body }: CustomerRequest) {
  const card = saveCard(world, customer, readToken(body.card_token));
  if (body.default && !card.stripe_tokenization_method) makeDefault(customer, card);
  return cardRecord(card);
}

export function chooseDefault(_: World, { customer, ids }: CustomerRequest) {
  const card = ownCard(customer, ids[0]);
  makeDefault(customer, card);
  return cardRecord(card);
}

export function remove(world: World, { customer, ids }: CustomerRequest) {
  const { id } = ownCard(customer, ids[0]);
  if (ordersOf(world, customer).some((order) => isUpcoming(order) && order.credit_card_id === id))
    throw refuse(422, 'This card pays for an open order.');
  customer.cards = customer.cards?.filter((card) => card.id !== id);
  keepADefault(customer);
}
