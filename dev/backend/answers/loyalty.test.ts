import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { LoyaltyProgram } from '../records/offers';

test('a program is joined with a whole card number, changed, and left again', async () => {
  startWorld();
  const ask = await askingAs('ben');
  const own = format(ENDPOINT.DELETE_UPDATE_LOYALTY_PROGRAM, 84);
  const save = (method: string, url: string, value: string) =>
    ask(method, url, {
      loyalty_type_id: 184,
      loyalty_field_values_attributes: [{ key: 'card_number', value }],
    });
  const joined = async () =>
    (await ask('GET', ENDPOINT.LOYALTY_PROGRAMS)).body.current_programs.map(
      ({ name, identifier }: LoyaltyProgram) => `${name} ${identifier}`,
    );

  expect((await save('PATCH', own, '1234567890')).status).toBe(404);
  expect(await save('POST', ENDPOINT.LOYALTY_PROGRAMS, '123456789')).toEqual({
    status: 422,
    body: { errors: { card_number: ['is invalid'] } },
  });
  await save('POST', ENDPOINT.LOYALTY_PROGRAMS, '1234567890');
  await save('PATCH', own, '9876543210');
  expect(await joined()).toEqual(['Bay Club 9876543210']);
  await ask('DELETE', own);
  expect(await joined()).toEqual([]);
});
