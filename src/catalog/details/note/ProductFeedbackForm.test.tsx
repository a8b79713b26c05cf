import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp } from '../../../../test/openApp';
import { pass } from '../../../../test/time';
import { NavigationService } from '../../../navigation/NavigationService';
import { getZarvoProducts } from '../../getZarvoProducts';

const PLACEHOLDER = 'Add any special instructions here.';

async function openForm(label: string, note: string, placeHolderText?: string) {
  await openApp('dee@example.com');
  const [milk] = await act(() => getZarvoProducts([10001]));
  const onSubmit = jest.fn();
  const product = { ...milk!, note };
  act(() => NavigationService.push('LeaveFeedback', { product, label, onSubmit, placeHolderText }));
  await pass(1);
  return onSubmit;
}
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass(2);
}
const isOpen = () => NavigationService.getCurrentRouteName() === 'LeaveFeedback';

test.each([
  ['Add note', '', ' Cold, please '],
  ['Edit note', 'Blue cap', 'Red cap'],
  ['Edit note', 'Blue cap', ''],
])('"%s" on %j saves nothing unchanged, and %j as typed', async (label, note, typed) => {
  const onSubmit = await openForm(label, note);
  expect(screen.queryByPlaceholderText(PLACEHOLDER)).toBeNull();
  await press('Save');
  fireEvent.changeText(screen.getByDisplayValue(note), typed);
  await press('Save');
  expect(onSubmit.mock.calls).toEqual([[typed]]);
  expect(isOpen()).toBe(false);
});

test('closing submits nothing, and without a note there is none to delete', async () => {
  const onSubmit = await openForm('Add note', '', 'any');
  fireEvent.changeText(screen.getByPlaceholderText(PLACEHOLDER), 'Cold');
  expect(screen.queryByText('Delete')).toBeNull();
  await press('Close');
  expect(onSubmit).not.toHaveBeenCalled();
  expect(isOpen()).toBe(false);
});

test.each([
  ['No', [], true],
  ['Yes', [['']], false],
])('"Delete" asks first: %s', async (answer, submitted, staysOpen) => {
  const alert = jest.spyOn(Alert, 'alert');
  const onSubmit = await openForm('Edit note', 'Blue cap');
  await press('Delete');
  const [, , buttons] = alert.mock.lastCall!;
  act(() => buttons!.find(({ text }) => text === answer)!.onPress?.());
  await pass(1);
  expect(onSubmit.mock.calls).toEqual(submitted);
  expect(isOpen()).toBe(staysOpen);
});
