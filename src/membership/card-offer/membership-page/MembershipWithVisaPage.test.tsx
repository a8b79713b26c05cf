import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { requestsTo } from '../../../../test/asCustomer';
import { openApp } from '../../../../test/openApp';
import { showScreen } from '../../../../test/showScreen';
import { pass } from '../../../../test/time';
import { NavigationService } from '../../../navigation/NavigationService';
import { crashReporter } from '../../../platform/stand-ins/crashReporter';
import { store } from '../../../state/store';
import type { PassPackRecord } from '../../PassPackRecord';
import { getPPOPassPacks } from '../../ppoPassesSelectors';
import { PaymentRow } from './PaymentRow';

const PURCHASE = 'PPO_PASSES_PACK_PURCHASE';
const firstPack = () => getPPOPassPacks(store.getState())[0];
const confirmButton = () => screen.getByRole('button', { name: 'Confirm purchase' });

async function openPage(selectedPack?: PassPackRecord) {
  const params = { selectedPack };
  act(() =>
    NavigationService.push('Account', { screen: 'MembershipWithVisaPage', initial: false, params }),
  );
  await pass(2);
}
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(2);
}

afterEach(() => jest.restoreAllMocks());

test('a page opened anew during a purchase buys nothing, and does not take that success for its own', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: PURCHASE, delay_ms: 9000 });
  await openPage(firstPack());
  await press('Confirm purchase');
  await press('Back');
  await openPage(firstPack());
  expect(confirmButton()).toBeBusy();
  await press('Confirm purchase');
  await pass(3);

  expect(requestsTo(world, PURCHASE)).toHaveLength(1);
  expect(confirmButton()).not.toBeBusy();
});

test.each([
  ['a card', 'cleo@example.com', firstPack, 'Add card'],
  ['a pack', 'ana@example.com', () => undefined, '$'],
])('without %s nothing is bought, and the page stays', async (_, email, packOf, shown) => {
  jest.spyOn(crashReporter, 'notify').mockImplementation(NOOP);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  const world = await openApp(email);
  await openPage(packOf());
  await press('Confirm purchase');

  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Error completing purchase']);
  expect(requestsTo(world, PURCHASE)).toHaveLength(0);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(confirmButton()).not.toBeBusy();
});

test.each([
  [{ last_4_digits: '4242', stripe_tokenization_method: 'android_pay' }, ['Google Pay', 'Edit']],
  [{ last_4_digits: '4242', stripe_tokenization_method: 'apple_pay' }, ['Apple Pay', 'Edit']],
  [{ last_4_digits: '4242' }, ['Ending in 4242', 'Edit']],
  [{}, ['Edit']],
] as const)('the payment method %j reads %j', async (method, texts) => {
  await showScreen(<PaymentRow method={{ id: 1, ...method }} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
