import { deviceInfo } from './deviceInfo';

test('a device has one id, also when several ask at once for the first time', async () => {
  const ids = await Promise.all([deviceInfo.getUniqueId(), deviceInfo.getUniqueId()]);
  expect(new Set([...ids, await deviceInfo.getUniqueId()]).size).toBe(1);
});
