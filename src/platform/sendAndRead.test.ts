import { DeviceEventEmitter, NativeModules } from 'react-native';

const { sendAndRead } = jest.requireActual<typeof import('./sendAndRead')>('./sendAndRead');
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
const REQUEST = 1;

const tell = (event: string, ...details: unknown[]) =>
  DeviceEventEmitter.emit(event, [REQUEST, ...details]);
const end = (error: string) => () => tell('didCompleteNetworkResponse', error, false);

test.each([
  ['whole', end(''), { ok: true, text: '{"total":4}' }],
  ['cut short', end('The network connection was lost.'), 'fails'],
  ['too long in coming', (line: AbortController) => line.abort(), 'fails'],
])('a request goes out whole, and its answer is %s', async (_, finish, outcome) => {
  const sent = jest.fn();
  NativeModules.Networking.sendRequest = (request: object, start: (id: number) => void) => {
    sent(request);
    start(REQUEST);
  };
  const url = 'http://localhost:4000/cart';
  const line = new AbortController();
  const answer = sendAndRead(url, {
    method: 'POST',
    headers: { Authorization: 'Bearer 4' },
    body: '{"id":5}',
    signal: line.signal,
  }).then(
    ({ response, text }) => ({ ok: response.ok, text }),
    () => 'fails',
  );
  expect(sent.mock.calls).toMatchObject([
    [{ method: 'POST', url, headers: { authorization: 'Bearer 4' }, data: { string: '{"id":5}' } }],
  ]);
  tell('didReceiveNetworkResponse', 200, { 'Content-Type': 'application/json' }, '');
  tell('didReceiveNetworkData', '{"total":4}');
  finish(line);
  expect(await answer).toEqual(outcome);
});
