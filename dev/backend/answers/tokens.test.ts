import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { ask, signInAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

const readUser = (token: string) => ask('GET', ENDPOINT.USER, token);
const refresh = (refresh_token: string) =>
  ask('POST', ENDPOINT.AUTH_REFRESH_JWT, '', { grant_type: 'refresh_token', refresh_token });
const JOE = { name: 'Joe Hill', email: 'joe@example.com', password: 'apples' };

test('a refresh ends the access token, and can be repeated for a minute', async () => {
  startWorld();
  const old = await signInAs('ana');
  const { body: lost } = await refresh(old.refresh_token);
  expect((await readUser(old.access_token)).status).toBe(401);

  const { body: fresh } = await refresh(old.refresh_token);
  expect((await readUser(fresh.access_token)).body.name).toBe('Ana Souza');
  jest.setSystemTime(Date.now() + 61_000);
  expect(await refresh(old.refresh_token)).toEqual({
    status: 400,
    body: { error: { message: 'Refresh token not found for Client ID' } },
  });
  expect((await refresh(lost.refresh_token)).status).toBe(200);
});

test('a second factor opens nothing but its own requests until the right channel’s code comes', async () => {
  startWorld();
  const half = await signInAs('ida');
  expect(half.scope).toBe('2FA');
  expect((await readUser(half.access_token)).status).toBe(403);
  expect((await refresh(half.refresh_token)).status).toBe(400);

  const { body } = await ask('GET', ENDPOINT.AUTH_CHANNELS, half.access_token);
  const [first, second] = body.channels.map(({ id }: { id: number }) => id);
  const send = (id: number) =>
    ask('POST', format(ENDPOINT.AUTH_LOGIN_SEND_CODE, id), half.access_token);
  const verify = (id: number, code: string) =>
    ask('POST', format(ENDPOINT.AUTH_LOGIN_VERIFY_CODE, id, code), half.access_token);
  await send(first);
  await send(second);
  expect((await verify(first, '123456')).status).toBe(401);
  expect((await verify(second, '12%2F3')).status).toBe(401);

  const { body: full } = await verify(second, '123456');
  expect((await readUser(full.access_token)).body.name).toBe('Ida Kim');
  expect((await readUser(half.access_token)).status).toBe(401);
});

test('a guest who registers keeps the address, and loses secret and tokens', async () => {
  startWorld();
  const { body: guest } = await ask('POST', format(ENDPOINT.ANONYMOUS_USER, 'device'));
  const token = guest.oauth_data.access_token;
  const address = { street1: '1 Elm Street', city: 'Austin', state: 'TX', zip_code: '78701' };
  await ask('POST', ENDPOINT.CUSTOMER_FETCH_ADDRESSES, token, address);

  const taken = { ...JOE, email: 'SAM.stone@example.com' };
  expect((await ask('POST', ENDPOINT.UPGRADE_ANONYMOUS_USER, token, taken)).body).toEqual({
    error: { message: 'Username has already been taken.' },
  });
  const { body: joe } = await ask('POST', ENDPOINT.UPGRADE_ANONYMOUS_USER, token, JOE);
  expect(joe).toMatchObject({ id: guest.id, name: 'Joe Hill' });
  expect(joe.default_shopping_address_id).toEqual(expect.any(Number));
  expect((await readUser(token)).status).toBe(401);
  const grant = { grant_type: 'anonymous_user_code', user_id: guest.id, secret: guest.secret };
  expect((await ask('POST', ENDPOINT.AUTH_LOGIN, '', grant)).status).toBe(400);
});

test('a social identity nobody has belongs to the account that is made for it', async () => {
  startWorld();
  const exchange = () =>
    ask('GET', `${ENDPOINT.AUTH_OAUTH}/oauth/auth_by_social_token?provider=apple&id=new`);
  const { status, body } = await exchange();
  expect(status).toBe(401);
  await ask('POST', ENDPOINT.NEW_USER, '', { ...JOE, email: body.Email });
  expect((await readUser((await exchange()).body.access_token)).body.name).toBe('Joe Hill');
});
