import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp } from '../../test/openApp';
import { pass } from '../../test/time';
import { navigatorRef, NavigationService } from '../navigation/NavigationService';
import { cardService } from '../platform/stand-ins/cardService';
import { NEW_ORDER } from '../state/actionTypes';
import { store } from '../state/store';
import { APPLE_PAY } from './nativePay';

afterEach(() => jest.restoreAllMocks());

test('only the server can say that no card is saved; a closed form says nothing, a broken one why', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  const world = await openApp('cleo@example.com');
  world.faults.push({ match: 'CREDIT_CARDS', status: 500, delay_ms: 1500, times: 2 });
  act(() => NavigationService.push('Account', { screen: 'Payments' }));
  await pass(1);
  expect(screen.queryByText('No card saved')).toBeNull();
  await pass(2);
  expect(screen.queryByText('No card saved')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await pass(4);
  expect(screen.getByText('No card saved')).toBeTruthy();

  const form = jest.spyOn(cardService, 'openCardForm');
  form.mockRejectedValueOnce(new Error('Cancelled by user'));
  form.mockRejectedValueOnce(new Error('The service is away.'));
  form.mockResolvedValueOnce({ tokenId: 'tok_visa_1881' });
  for (const _ of [1, 2, 3]) {
    fireEvent.press(screen.getByText('Add card'));
    await pass(2);
  }
  expect(form.mock.calls[0]![0].billingAddress).toMatchObject({
    email: 'cleo@example.com',
    postalCode: expect.stringMatching(/^\d{5}$/),
  });
  expect(alert.mock.calls.map((call) => call.slice(0, 2))).toEqual([
    ["Couldn't save card", 'The service is away.'],
  ]);
  expect(screen.getByText('Visa 1881')).toBeTruthy();
});

test('a card that takes long to be saved does not keep the customer on its screen', async () => {
  const world = await openApp('ana@example.com');
  act(() => NavigationService.push('Account', { screen: 'Payments' }));
  await pass(1);
  world.faults.push({ match: 'CREDIT_CARDS POST', delay_ms: 20_000 });
  jest.spyOn(cardService, 'openCardForm').mockResolvedValueOnce({ tokenId: 'tok_visa_1881' });
  fireEvent.press(screen.getByText('Add card'));
  await pass(2);
  expect(screen.getByText('Updating payment information')).toBeTruthy();
  await pass(10);
  expect(screen.queryByText('Updating payment information')).toBeNull();
  expect(screen.queryByText('Add card')).toBeNull();
});

test('the sheet of the checkout answers once, when it has gone', async () => {
  await openApp('ana@example.com');
  const card = { id: 902, brand: 'Mastercard', last_4_digits: '4444' };
  const order = { availableCreditCards: [card, { ...card, ...APPLE_PAY, id: 930 }] };
  const answers: unknown[] = [];
  act(() => {
    store.dispatch({ type: NEW_ORDER.NEW_ORDER_SUCCESS, payload: { order, request: {} } as never });
    NavigationService.push('CheckoutPaymentMethodSheet', {
      selectedCard: APPLE_PAY,
      selectionChanged: (...answer) =>
        answers.push([navigatorRef.getCurrentRoute()?.name, ...answer]),
      onAddNewPaymentMethod: () => answers.push('new'),
    });
  });
  await pass(1);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.getByRole('radio', { name: 'Apple Pay' })).toBeSelected();
  fireEvent.press(screen.getByText('Mastercard 4444'));
  fireEvent.press(screen.getByText('Add card'));
  await pass(2);
  expect(answers).toEqual([['Home', 'paymentMethod', card]]);
});
