import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

test.each([
  ['dates the survey', 'ben', 1002, expect.any(String)],
  ['keeps the first date', 'eli', 1005, undefined],
])('saving %s, and declining keeps the answers', async (_, name, id, taken) => {
  startWorld();
  const ask = await askingAs(name);
  const url = format(ENDPOINT.PREFERENCES_SURVEY, id, 'product_preferences');
  const before = (await ask('GET', url)).body;
  const selections = { product: { grocery: { general_diet: [{ id: 'keto' }], food_label: [] } } };
  await ask('PUT', url, { selections });
  await ask('POST', `${url}/ignore`);
  expect((await ask('GET', url)).body).toEqual({
    selections,
    first_taken_at: taken ?? before.first_taken_at,
    ignored_at: expect.any(String),
  });
});
