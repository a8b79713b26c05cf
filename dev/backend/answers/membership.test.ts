import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

test.each([
  ['a trial ends at once', 'fay', 1006, '', null],
  [
    'a paid plan runs to its end',
    'gus',
    1007,
    expect.objectContaining({ cancel_at_period_end: true }),
    expect.objectContaining({ status: 'active' }),
  ],
])('once cancelled, %s', async (_, name, id, plan, ofCustomer) => {
  startWorld();
  const ask = await askingAs(name);
  await ask('DELETE', format(ENDPOINT.MEMBERSHIP_CANCEL_REQUEST, id), { hard_delete: true });
  expect((await ask('GET', ENDPOINT.MEMBERSHIP_SUBSCRIPTION)).body).toEqual(plan);
  expect((await ask('GET', ENDPOINT.USER)).body.subscription).toEqual(ofCustomer);
});
