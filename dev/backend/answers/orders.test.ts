import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { ask, signInAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

test('an order outlasts its address, and is its customer’s alone', async () => {
  startWorld({ customers: { 1001: { default_shopping_address_id: 2002 } } });
  const [ana, ben] = [await signInAs('ana'), await signInAs('ben')];
  const read = (token: string) => ask('GET', format(ENDPOINT.ORDERS_FETCH_ORDER, 100218), token);

  const deleted = await ask('DELETE', format(ENDPOINT.CUSTOMER_ADDRESS, 2001), ana.access_token);
  expect(deleted.status).toBe(200);
  expect((await read(ana.access_token)).body.customer_address.street1).toBe('214 Willow Street');
  expect((await read(ben.access_token)).status).toBe(404);
});
