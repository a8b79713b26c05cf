/*
 * Types into a box whose owner keeps the value, and reads the counter below it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MultilineTextInput } from './MultilineTextInput';

function Note({ maxLength }: { maxLength?: number }) {
  // Starts undefined, which the component treats as an empty text.
  const [value, setValue] = useState<string>();
  return <MultilineTextInput label="Note" {...{ maxLength, value }} onChangeText={setValue} />;
}
/**
 * Matches both wordings; undefined when no counter is drawn.
 */
const counter = () => screen.queryByText(/characters/)?.props.children;

test('the counter says what is allowed, then what is left', () => {
  render(<Note maxLength={400} />);
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text);
  expect(counter()).toBe('400 characters max');
  write('Eggs?');
  // Five characters typed: 400 - 5 = 395.
  expect(counter()).toBe('395 characters left');
  write('');
  expect(counter()).toBe('400 characters max');
});

test('without a limit there is no counter', () => {
  render(<Note />);
  expect(counter()).toBeUndefined();
});
