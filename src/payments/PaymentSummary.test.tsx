import { fireEvent, render, screen } from '@testing-library/react-native';
import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import type { DisplayValue } from '../checkout/DisplayValue';
import { MEMBERSHIP, PPO_PASSES, USER } from '../state/actionTypes';
import { store } from '../state/store';
import { PaymentSummary } from './PaymentSummary';

const line = (key: string, value: DisplayValue['value'], display_values?: DisplayValue[]) => ({
  key,
  display_name: key,
  value,
  display_values,
});
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

function hold({ plan = false, passes = 0, exempt = false }) {
  store.dispatch({ type: USER.UPDATE_USER, payload: { exempt } });
  store.dispatch({ type: PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS, payload: { balance: passes } });
  store.dispatch({
    type: MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS,
    payload: { plan: plan ? { id: 1, status: 'active' } : '' },
  });
}
const left = (passes: number) => [
  `You will have ${passes === 1 ? '1 pass' : `${passes} passes`} left after this order`,
  'Buy more',
];

test.each([
  [{ plan: true, passes: 3 }, 'FREE', 'subscription', ['$10.00', 'Larko Plenara applied']],
  [{ plan: true }, 'FREE', 'promotion', ['FREE']],
  [{ plan: true }, '$7.00', null, ['$7.00']],
  [{ passes: 3 }, 'free', 'ppo-pack', ['$10.00', '1 Larko Pass applied', ...left(2)]],
  [{ passes: 2 }, 'FREE', 'ppo-pack', ['$10.00', '1 Larko Pass applied', ...left(1)]],
  [{ passes: 1 }, 'FREE', 'ppo-pack', ['$10.00', '1 Larko Pass applied', ...left(0)]],
  [{ passes: 3 }, 'FREE', 'promotion', ['FREE', ...left(3)]],
  [{ passes: 3 }, '$7.00', null, ['$7.00', ...left(2)]],
  [{}, 'FREE', null, ['FREE']],
  [{}, '$10.00', null, ['$10.00', 'Want to save more on delivery?', 'Get started']],
  [{ exempt: true }, '$10.00', null, ['$10.00']],
])('with %j a fee of %s, waived by %s', (customer, fee, reason, shown) => {
  hold(customer);
  const order = { display_values: [line('delivery_fee', fee)], delivery_fee_waived_reason: reason };
  render(<PaymentSummary order={order} isCheckout />, withProviders);
  expect(texts()).toEqual(['Delivery Fee', ...shown]);

  screen.rerender(<PaymentSummary order={order} />); // a receipt
  expect(texts()).toEqual(['Delivery Fee', fee]);
});

test.each([
  ['eli', { subscription: undefined }],
  ['ana', { passes: undefined }],
])('after a fee, %s is no longer told of what has gone on another device', async (name, gone) => {
  const world = await asCustomer(`${name}@example.com`);
  Object.assign(world.customers[store.getState().user.id!]!, gone);
  const order = { display_values: [line('delivery_fee', '$10.00')] };
  render(<PaymentSummary order={order} isCheckout />, withProviders);
  await wait(1000);
  expect(texts().slice(1)).toEqual(['$10.00', 'Want to save more on delivery?', 'Get started']);
});

test('the lines keep the order of the server, without savings of nothing', () => {
  const savings = [
    line('promotion_discount', '-$5.00'),
    line('coupons', '$0.00'),
    line('credits', 0),
  ];
  const order = {
    display_values: [line('savings', '', savings), line('total', 9), line('tip', '$0.00')],
    promotions: [{}, { delivery_fee_discount: 0 }, {}, { promotion_invalid_reason: 'Expired' }],
  };
  const onShow = jest.fn();
  const card = { id: 1, last_4_digits: '4242' };
  render(<PaymentSummary {...{ order, onShow }} paymentMethod={card} editMode />, withProviders);
  expect(texts().join(' | ')).toBe(
    'Ending in 4242 | Edit | promotion_discount (2) | -$5.00 | Order Total | $9.00 | tip | $0.00',
  );
  expect(screen.getByLabelText('promotion_discount: -$5.00')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Edit payment method'));
  expect(onShow).toHaveBeenCalledWith('paymentMethod');
});
