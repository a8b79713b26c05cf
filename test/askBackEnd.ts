import { ENDPOINT } from '../src/net/ENDPOINT';

/** One request to the back end of `startWorld`, without the app in between. */
export async function ask(method: string, url: string, token = '', sent?: object) {
  const response = await fetch(url, {
    method,
    headers: { Authorization: `Bearer ${token}` },
    body: sent && JSON.stringify(sent),
  });
  const text = await response.text();
  return { status: response.status, body: text && JSON.parse(text) };
}

/** The tokens of somebody from the demo world. */
export async function signInAs(name: string) {
  const credentials = { username: `${name}@example.com`, password: 'basket1' };
  const grant = { grant_type: 'password', ...credentials };
  return (await ask('POST', ENDPOINT.AUTH_LOGIN, '', grant)).body;
}

/** `ask`, with the token of somebody from the demo world. */
export async function askingAs(name: string) {
  const { access_token } = await signInAs(name);
  return (method: string, url: string, sent?: object) => ask(method, url, access_token, sent);
}
