/*
 * Presses a rendered `PrimaryButton` and checks how many presses get through and how it looks,
 * with Jest's fake clock in place of real waiting.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PrimaryButton } from './PrimaryButton';

const showButton = (props: Partial<Parameters<typeof PrimaryButton>[0]>) => {
  const onPress = jest.fn();
  render(<PrimaryButton text="Place order" onPress={onPress} {...props} />);
  return { onPress, button: screen.getByRole('button', { name: 'Place order' }) };
};

test('impatient taps place one order, a tap after a second of quiet another', () => {
  const { onPress, button } = showButton({});
  // Taps fall at 0, 600 and 1200 ms, never a full second apart, so only the first counts. The next
  // comes at 2800, after 1600 ms of quiet.
  for (let tap = 0; tap < 3; tap++) {
    fireEvent.press(button);
    jest.advanceTimersByTime(600);
  }
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The first and last rows expect the same colour: a busy button looks enabled, and an unknown type
// falls back to the usual look.
test.each([
  { state: 'in progress', props: { isInProgress: true }, background: '#038767' },
  { state: 'disabled', props: { disabled: true }, background: '#cde7e1' },
  { state: 'of an unknown kind', props: { type: 'sparkling' }, background: '#038767', works: true },
])('a button $state', ({ props, background, works = false }) => {
  const { onPress, button } = showButton(props);
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(works ? 1 : 0);
  expect(button).toHaveStyle({ backgroundColor: background });
  if (works) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});
