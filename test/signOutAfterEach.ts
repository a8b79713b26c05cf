import { act } from '@testing-library/react-native';
import { store } from '../src/state/store';
import { logOut } from '../src/user/userActions';
import { pass } from './time';

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await pass(2);
});
