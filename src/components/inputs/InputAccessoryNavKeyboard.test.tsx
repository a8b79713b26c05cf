/*
 * Presses the arrows of three bars and lets `focused` record which field each press reaches.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { InputAccessoryView } from 'react-native';
import { accessoryIdOf, InputAccessoryNavKeyboard } from './InputAccessoryNavKeyboard';

test('every field has a bar whose arrows lead to its neighbours, and no further', () => {
  const focused: string[] = [];
  const inputRefs = ['name', 'phone', 'email'].map((field) => ({
    current: { focus: () => focused.push(field) },
  }));
  render(<InputAccessoryNavKeyboard nativeID="form" inputRefs={inputRefs} />);
  const press = (place: number, label: string) => {
    // All bars are in the tree at once and share their labels, so the right one is picked by its
    // id first.
    const bar = screen
      .UNSAFE_getAllByType(InputAccessoryView)
      .find(({ props }) => props.nativeID === accessoryIdOf('form', place));
    fireEvent.press(within(bar!).getByLabelText(label));
  };
  press(1, 'Focus previous input');
  press(1, 'Focus next input');
  press(2, 'Focus previous input');
  press(2, 'Focus next input');
  press(3, 'Focus next input');
  // Five presses but three entries: the first bar has nothing before it and the last nothing after
  // it, so those arrows are disabled.
  expect(focused).toEqual(['phone', 'name', 'email']);
});
