import * as device from 'expo-location';
import { readPosition } from './position';

// What an iPhone says without the right, as the sources of the module have it.
const mockDenial = `FunctionCallException: Calling the 'getLastKnownPositionAsync' function has failed (at ExpoModulesCore/ConcurrentFunctionDefinition.swift:83)
→ Caused by: DeniedForegroundLocationPermission: Location permission is required to do this operation (at ExpoLocation/LocationUtils.swift:99)`;

let mockGranted = true;
jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: mockGranted }),
  getLastKnownPositionAsync: async () => {
    if (!mockGranted) throw new Error(mockDenial);
    return null;
  },
  getCurrentPositionAsync: jest.fn(),
}));
const locate = jest.mocked(device.getCurrentPositionAsync);

test('whoever refuses reads no error of a module', async () => {
  mockGranted = false;
  await expect(readPosition()).rejects.toThrow(/^Access Denied$/);
  mockGranted = true;
});

test.each([
  [
    `FunctionCallException: Calling the 'getCurrentPositionAsync' function has failed (at ExpoModulesCore/ConcurrentFunctionDefinition.swift:83)
→ Caused by: LocationUnavailable: Cannot obtain current location (at ExpoLocation/LocationRequester.swift:33)
→ Caused by: The operation couldn’t be completed. (kCLErrorDomain error 0.)`,
    'Cannot obtain current location',
  ],
  [
    `Call to function 'ExpoLocation.getCurrentPositionAsync' has been rejected.
→ Caused by: Current location is unavailable. Make sure that location services are enabled`,
    'Current location is unavailable. Make sure that location services are enabled',
  ],
  ['Location request failed due to unsatisfied device settings'],
])('of an error the customer reads the reason alone: %#', async (message, reason = message) => {
  locate.mockRejectedValueOnce(new Error(message));
  await expect(readPosition()).rejects.toMatchObject({ message: reason });
});

test('a device that finds no signal is not waited for without end', async () => {
  locate.mockReturnValue(new Promise(() => {}));
  const position = expect(readPosition()).rejects.toThrow('timed out');
  await jest.advanceTimersByTimeAsync(15_000);
  await position;
});
