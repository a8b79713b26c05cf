import { secureStorage } from './secureStorage.web';

test('a browser that lets a page store nothing keeps a session as long as the page', async () => {
  const refuse = () => {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  };
  Object.defineProperty(globalThis, 'localStorage', { get: refuse, configurable: true });
  Object.assign(globalThis, { indexedDB: { open: refuse } }); // older ones list no databases
  expect(await secureStorage.get('jwt')).toBeNull();
  await secureStorage.set('jwt', 'tokens');
  expect(await secureStorage.get('jwt')).toBe('tokens');
  await secureStorage.remove('jwt');
  expect(await secureStorage.get('jwt')).toBeNull();
});
