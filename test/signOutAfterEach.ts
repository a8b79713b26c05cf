import { act } from '@testing-library/react-native';
import { deviceStorage } from '../src/platform/deviceStorage';
import { store } from '../src/state/store';
import { logOut } from '../src/user/userActions';
import { pass } from './time';

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await pass(2);
  await deviceStorage.clear(); // a charge under way outlives the sign-out
});
