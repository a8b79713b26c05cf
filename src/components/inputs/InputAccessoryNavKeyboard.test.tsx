import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputAccessoryNavKeyboard } from './InputAccessoryNavKeyboard';

test('the arrows lead to the neighbours of the field in use, and no further', () => {
  const focused: string[] = [];
  const inputRefs = ['name', 'phone', 'email'].map((field) => ({
    current: { focus: () => focused.push(field) },
  }));
  const press = (activeInput: number, label: string) => {
    render(<InputAccessoryNavKeyboard nativeID="form" {...{ inputRefs, activeInput }} />);
    fireEvent.press(screen.getByLabelText(label));
    screen.unmount();
  };
  press(1, 'Focus previous input');
  press(1, 'Focus next input');
  press(2, 'Focus previous input');
  press(2, 'Focus next input');
  press(3, 'Focus next input');
  expect(focused).toEqual(['phone', 'name', 'email']);
});
