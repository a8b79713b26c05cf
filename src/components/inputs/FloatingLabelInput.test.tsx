/*
 * Drives the text fields as people would and checks three things: what is shown, what is stored
 * and what is reported as validity. `Owner` closes the loop of a controlled field, so that an edit
 * comes back as the next `value`. The two module-wide mocks collect the calls and are cleared
 * before each test, so a test may count calls from its own start.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { EmailInput } from './EmailInput';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { PasswordInput } from './PasswordInput';
import { PhoneInput } from './PhoneInput';
import { ExactLength } from './validators';

const REQUIRED = 'An email is required.';
const MALFORMED = 'Invalid email format.';
const onValidationChange = jest.fn();
const onChangeText = jest.fn();
// Clears the recorded calls only; `Owner` gives `onChangeText` its implementation anew at each
// render.
beforeEach(() => jest.clearAllMocks());

type Field = Pick<FloatingLabelInputProps, 'value' | 'onChangeText' | 'onValidationChange'>;
/** A screen that owns the value. */
function Owner({ value: initial, field }: { value?: string; field: (props: Field) => ReactNode }) {
  const [value, setValue] = useState(initial);
  // The mock records the stored text and also sets the state, so the field is drawn again with
  // what it stored.
  onChangeText.mockImplementation(setValue);
  return field({ value, onChangeText, onValidationChange });
}
const email = (props: Field) => (
  <EmailInput
    {...props}
    placeholder="Email"
    isRequiredValidatorMessage={REQUIRED}
    emailValidatorMessage={MALFORMED}
  />
);
/**
 * Those of the two messages now on screen; an empty list means no complaint.
 */
const messages = () => [REQUIRED, MALFORMED].filter((message) => screen.queryByText(message));

test('an e-mail field complains when people are done, then stays live, and reports only changes', () => {
  render(<Owner field={email} />);
  const field = screen.getByLabelText('Email');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'ada@');
  expect(messages()).toEqual([]);
  // The empty start and 'ada@' are both invalid, so there is no change to report yet.
  expect(onValidationChange).not.toHaveBeenCalled();

  // Submitting counts as being done although the field keeps its focus, so the message comes
  // before any blur.
  fireEvent(field, 'submitEditing');
  expect(messages()).toEqual([MALFORMED]);
  fireEvent(field, 'blur');
  fireEvent(field, 'focus');
  // Coming back doesn't take the complaint away; only a valid text does.
  expect(messages()).toEqual([MALFORMED]);
  // The mask drops the blanks before the text is stored, so the validators pass it and the message
  // goes at once.
  fireEvent.changeText(field, ' ada@example.com ');
  expect(onChangeText).toHaveBeenLastCalledWith('ada@example.com');
  expect(messages()).toEqual([]);

  fireEvent.press(screen.getByLabelText('Clear input'));
  expect(messages()).toEqual([REQUIRED]);
  // Two reports for three values: 'ada@' was as invalid as the start, the full address turned it
  // valid, and clearing turned it back.
  expect(onValidationChange.mock.calls).toEqual([[{ isValid: true }], [{ isValid: false }]]);
});

test('a field that was only visited says that it is required; one that starts valid reports it', () => {
  const { unmount } = render(<Owner field={email} />);
  fireEvent(screen.getByLabelText('Email'), 'focus');
  expect(messages()).toEqual([]);
  fireEvent(screen.getByLabelText('Email'), 'blur');
  expect(messages()).toEqual([REQUIRED]);
  unmount();
  render(<Owner field={email} value="ada@example.com" />);
  // The first field went from invalid to invalid and reported nothing, so this single call is the
  // second field's, made without a touch.
  expect(onValidationChange.mock.calls).toEqual([[{ isValid: true }]]);
});

test('a phone field shows a formatted number and stores its digits', () => {
  const phone = (props: Field) => (
    <PhoneInput {...props} label="Phone" isRequiredValidatorMessage="" phoneValidatorMessage="" />
  );
  render(<Owner field={phone} />);
  // The country code and the punctuation fall away: ten digits are stored, and the mask puts its
  // own punctuation around them for display.
  fireEvent.changeText(screen.getByLabelText('Phone'), '+1 555-123-4567');
  expect(onChangeText).toHaveBeenLastCalledWith('5551234567');
  expect(screen.getByDisplayValue('(555) 123-4567')).toBeTruthy();
  expect(onValidationChange).toHaveBeenLastCalledWith({ isValid: true });
});

test('the eye shows the password and hides it again', () => {
  render(
    <PasswordInput label="Password" isRequiredValidatorMessage="" minLengthValidatorMessage="" />,
  );
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByLabelText('show text'));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByLabelText('hide text'));
  expect(isHidden()).toBe(true);
});

test('a clear button can wait for a complaint; a field that cannot be edited has none', () => {
  // Four letters where five are wanted: the value is wrong from the start, but the failure shows
  // only after a blur.
  const refused = { value: 'MILK', label: 'Code', validators: [ExactLength(5, 'Five letters')] };
  const clearButton = () => screen.queryByLabelText('Clear input');
  const { rerender } = render(
    <FloatingLabelInput
      {...refused}
      showClearButtonWithFocus={false}
      showClearButtonWithoutFocus
    />,
  );
  fireEvent(screen.getByLabelText('Code'), 'focus');
  // Focus alone gives no button here, as `showClearButtonWithFocus` is off and nothing has been
  // complained about yet.
  expect(clearButton()).toBeNull();
  fireEvent(screen.getByLabelText('Code'), 'blur');
  expect(clearButton()).toBeTruthy();
  // The value is still wrong, so `editable` alone takes the button away.
  rerender(<FloatingLabelInput {...refused} showClearButtonWithoutFocus editable={false} />);
  expect(clearButton()).toBeNull();
});
