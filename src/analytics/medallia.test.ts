import { surveys } from '../platform/stand-ins/surveys';
import { told } from '../platform/stand-ins/told';
import {
  initializeMedallia,
  removeInterceptCallback,
  setCustomParameters,
  setInterceptCallback,
} from './medallia';

test('surveys start once the network is back, and tell of invitations', async () => {
  const noNetwork = new Error('(10011) No internet connection available');
  const initialize = jest.spyOn(surveys, 'initialize').mockRejectedValueOnce(noNetwork);
  initialize.mockResolvedValueOnce(noNetwork); // some failures are given back
  const invited = jest.fn();
  const once = jest.fn((): void => removeInterceptCallback(once));
  setInterceptCallback(once);
  setInterceptCallback(invited);
  setInterceptCallback(invited);

  void initializeMedallia();
  await jest.advanceTimersByTimeAsync(29_000);
  setCustomParameters({}); // nobody listens yet
  surveys.display();
  expect(initialize).toHaveBeenCalledTimes(2);
  expect(invited).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1000);
  await initializeMedallia();
  expect(initialize).toHaveBeenCalledTimes(3);
  surveys.display();
  expect(invited).toHaveBeenCalledTimes(2);
  removeInterceptCallback(invited);
  surveys.display();
  expect(invited).toHaveBeenCalledTimes(3);
  expect(once).toHaveBeenCalledTimes(1);

  expect(() => setCustomParameters({})).toThrow('customer_id');
  setCustomParameters({ customer_id: 1001 });
  expect(told.surveys?.at(-1)).toEqual([
    'setCustomParameters',
    { customer_id: 1001, environment: 'staging' },
  ]);
});
