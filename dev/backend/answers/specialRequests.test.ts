import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

test('special requests are their owner’s alone, and come in pages, last changed first', async () => {
  startWorld();
  const [ana, dee] = [await askingAs('ana'), await askingAs('dee')];
  const byId = (id: number) => format(ENDPOINT.SPECIAL_REQUESTS_BY_ID, id);
  const page = async (number: number) =>
    (await ana('GET', `${ENDPOINT.SPECIAL_REQUESTS}?page=${number}`)).body;
  for (const description of [' ', 'x'.repeat(201)])
    expect((await ana('POST', ENDPOINT.SPECIAL_REQUESTS, { description })).status).toBe(422);
  expect((await dee('DELETE', byId(7002))).status).toBe(404);

  await ana('PUT', byId(7001), { description: 'Sage' });
  const sent = { description: 'Quince', store_id: '2', store_location_id: '201' };
  await ana('POST', ENDPOINT.SPECIAL_REQUESTS, sent);
  await ana('DELETE', byId(7002));
  const { results, total_pages } = await page(1);
  expect(results.slice(0, 2)).toMatchObject([
    { id: 7026, description: 'Quince', store_id: 2 },
    { id: 7001, description: 'Sage' },
  ]);
  expect([total_pages, results.length, (await page(2)).results.length]).toEqual([2, 20, 5]);
});
