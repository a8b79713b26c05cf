import { DeviceEventEmitter, NativeModules } from 'react-native';

const { sendAndRead } = jest.requireActual<typeof import('./sendAndRead')>('./sendAndRead');
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
const REQUEST = 1;

test.each([
  ['whole', '', { ok: true, text: '{"total":4}' }],
  ['cut short', 'The network connection was lost.', 'fails'],
])('an answer that is %s', async (_, error, outcome) => {
  NativeModules.Networking.sendRequest = (_: object, start: (id: number) => void) => start(REQUEST);
  const answer = sendAndRead('http://localhost:4000/cart', {}).then(
    ({ response, text }) => ({ ok: response.ok, text }),
    () => 'fails',
  );
  const tell = (event: string, ...details: unknown[]) =>
    DeviceEventEmitter.emit(event, [REQUEST, ...details]);
  tell('didReceiveNetworkResponse', 200, { 'Content-Type': 'application/json' }, '');
  tell('didReceiveNetworkData', '{"total":4}');
  tell('didCompleteNetworkResponse', error, false);
  expect(await answer).toEqual(outcome);
});
