import * as device from 'expo-location';
import { Platform } from 'react-native';
import { readPosition } from './position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(async () => null),
  getCurrentPositionAsync: jest.fn(),
}));
const locate = jest.mocked(device.getCurrentPositionAsync);
const allow = (granted: boolean) =>
  jest.mocked(device.requestForegroundPermissionsAsync).mockResolvedValue({ granted } as never);

test('a refusal has a text on Android, and an iPhone’s own reason on iOS', async () => {
  allow(false);
  locate.mockRejectedValue(new Error('Not authorized to use location services'));
  await expect(readPosition()).rejects.toThrow('Not authorized');

  locate.mockClear();
  jest.replaceProperty(Platform, 'OS', 'android');
  await expect(readPosition()).rejects.toThrow('Access Denied');
  expect(locate).not.toHaveBeenCalled();
});

test('a device that finds no signal is not waited for without end', async () => {
  allow(true);
  locate.mockReturnValue(new Promise(() => {}));
  const position = expect(readPosition()).rejects.toThrow('timed out');
  await jest.advanceTimersByTimeAsync(15_000);
  await position;
});
