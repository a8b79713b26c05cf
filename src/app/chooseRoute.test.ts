import { chooseRoute } from './chooseRoute';

const customer = {
  isUpdateNeeded: false,
  isReady: true,
  accessToken: 'token',
  userId: 1,
  addressId: 10,
  storeId: 1,
};

test.each([
  ['App', {}],
  ['AppUpdate', { isUpdateNeeded: true }],
  ['AppUpdate', { isUpdateNeeded: true, isReady: false }],
  ['AppLoading', { isReady: false }],
  ['Auth', { accessToken: undefined }],
  ['Auth', { userId: undefined }],
  ['Auth', { addressId: null }],
  ['Auth', { storeId: null }],
])('shows "%s" to a customer with %j', (route, difference) => {
  expect(chooseRoute({ ...customer, ...difference })).toBe(route);
});
