import { Alert } from 'react-native';
import { asCustomer } from '../../../test/asCustomer';
import { store } from '../../state/store';
import { logOut } from '../../user/userActions';
import { showYesNoAlert } from './alerts';

test('a "Yes" that comes after the sign-out does nothing', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const deleteGroup = jest.fn();
  const sayYes = () => alert.mock.lastCall![2]!.find(({ text }) => text === 'Yes')!.onPress!();
  await asCustomer('ana@example.com');
  showYesNoAlert({ title: 'Delete it?', yesCallBack: deleteGroup });
  sayYes();
  expect(deleteGroup).toHaveBeenCalledTimes(1);
  store.dispatch(logOut());
  sayYes();
  expect(deleteGroup).toHaveBeenCalledTimes(1);
});
