import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Card } from '../records/orders';

async function startAs(name: string) {
  startWorld();
  const ask = await askingAs(name);
  return {
    add: (card_token: string, more = {}) =>
      ask('POST', ENDPOINT.CREDIT_CARDS, { card_token, ...more }),
    remove: (id: number) => ask('DELETE', format(ENDPOINT.DELETE_CREDIT_CARD, id)),
    listed: async () =>
      (await ask('GET', ENDPOINT.CREDIT_CARDS)).body.credit_cards.map(
        (card: Card) => `${card.brand} ${card.last_4_digits}${card.default_source ? '*' : ''}`,
      ),
  };
}

test('whoever has cards has one default, which comes first; refused and native ones are not listed', async () => {
  const { add, remove, listed } = await startAs('cleo');
  expect((await add('tok_declined')).status).toBe(402);
  expect((await add('tok_apple_pay')).body.stripe_tokenization_method).toBe('apple_pay');
  await add('tok_visa_1881');
  await add('tok_nofunds_0002');
  expect(await listed()).toEqual(['Visa 1881*', 'Visa 0002']);

  const { body: newest } = await add('tok_mastercard_4444', { default: true });
  expect(await listed()).toEqual(['Mastercard 4444*', 'Visa 1881', 'Visa 0002']);
  await remove(newest.id);
  expect(await listed()).toEqual(['Visa 1881*', 'Visa 0002']);
});

test.each([
  ['pays for an open order', 901, 422],
  ['is Ben’s', 905, 404],
  ['is free', 902, 200],
])('deleting a card that %s', async (_, id, status) => {
  const { remove } = await startAs('ana');
  expect((await remove(id)).status).toBe(status);
});
