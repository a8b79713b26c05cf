import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startWorld } from '../../../test/backEnd';
import { pass } from '../../../test/time';
import { Root } from '../../app/Root';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';

test('whoever presses the last key twice is not told that their new account is taken', async () => {
  startWorld({ faults: [{ match: 'NEW_USER', times: 0, delay_ms: 2000 }] });
  render(<Root />);
  await pass(1);
  act(() => NavigationService.push('Registration'));
  await pass(1);
  fireEvent.changeText(screen.getByLabelText('Full name'), 'Nora Lind');
  fireEvent.changeText(screen.getByLabelText('Email'), 'nora@example.com');
  const password = screen.getByLabelText('Password');
  fireEvent.changeText(password, 'basket1');
  fireEvent(password, 'submitEditing');
  await pass(1);
  fireEvent(password, 'submitEditing');
  await pass(5);
  expect(getCurrentRouteName()).toBe('AuthNewAddress');
});
