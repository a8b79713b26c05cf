import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SearchBar } from './SearchBar';

const user = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

test('a search is typed, cleared and typed anew', async () => {
  const focusInput = jest.fn();
  function Search() {
    const [term, setTerm] = useState('');
    return (
      <SearchBar
        placeholder="Search store"
        value={term}
        onChangeText={setTerm}
        focusInput={focusInput}
      />
    );
  }
  render(<Search />);
  const field = () => screen.getByLabelText('Search store');
  expect(screen.queryByLabelText('Clear input')).toBeNull();
  await user().type(field(), 'm'.repeat(80));
  expect(field().props.value).toHaveLength(75);
  await user().press(screen.getByLabelText('Clear input'));
  expect(field().props.value).toBe('');
  expect(focusInput).toHaveBeenCalledTimes(1);
});

test('a search bar that is a button is one button, and nothing to type in', () => {
  const onPress = jest.fn();
  render(<SearchBar asButton placeholder="Search deals" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Search deals' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('searchbox')).toBeNull();
  expect(screen.queryByText('Search deals')).toBeNull(); // not read a second time
});
