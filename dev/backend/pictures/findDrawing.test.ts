import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import { findDrawing } from './findDrawing';

test.each([
  ['home', 'GET', ENDPOINT.SHELVES_HOME],
  [
    'landing page',
    'GET',
    `${ENDPOINT.SEASONAL_LANDING_PAGE}?landing_page_slug=summer&landing_page_type=seasonal`,
  ],
  ['gallery', 'POST', ENDPOINT.COUPONS_SEARCH],
])('no picture of the %s falls back on initials', async (_, method, url) => {
  const world = startWorld();
  const { body } = await (await askingAs('ana'))(method, url);
  const names = JSON.stringify(body).match(/(?<=\/media\/\w+\/)[^.]+/g)!;
  expect(names.filter((name) => findDrawing(world, name).kind === 'initials')).toEqual([]);
});
