import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Alert } from 'react-native';
import { asCustomer, changeToStore, requestsTo } from '../../../test/asCustomer';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { readCartAgain } from '../../cart/cartQuery';
import { getZarvoProducts } from '../../catalog/getZarvoProducts';
import { PRODUCT } from '../../config/constants';
import { subscribeToAction } from '../../state/actionListeners';
import { OrderReceiptProductCard } from './OrderReceiptProductCard';
import type { ReceiptProduct } from './ReceiptProduct';

type Props = Partial<ComponentProps<typeof OrderReceiptProductCard>>;
const HIDDEN = { includeHiddenElements: true };
const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);

/** Three of the milk of which Ana's cart holds two. */
async function show(part: Partial<ReceiptProduct>, props?: Props) {
  const world = await asCustomer('ana@example.com');
  const [[milk]] = await Promise.all([getZarvoProducts([10001]), readCartAgain()]);
  const product = { ...milk!, unitPrice: 2, quantity: 3, normalizedQuantity: 3, ...part };
  render(
    <OrderReceiptProductCard testID="row" product={product} isSettled canAddToCart {...props} />,
    withProviders,
  );
  await wait(100);
  alert.mockClear();
  return world;
}

const REQUEST = { name: 'Basil', description: 'Basil', isCustomProduct: true };
test.each([
  { part: { purchaseLimit: 3 }, sent: [{ qty: 1, product: { id: 10001 } }], toasts: 1 },
  { part: { purchaseLimit: 2 }, sent: [], toasts: 0 },
  {
    part: REQUEST,
    sent: [{ qty: 3, product: expect.not.objectContaining({ id: 10001 }) }],
    toasts: 1,
  },
  { part: {}, status: 500, sent: [{ qty: 3 }], toasts: 0 },
  { part: {}, nextStore: 2, sent: [{ qty: 3 }], toasts: 0 },
])('"Add to cart": %j', async ({ part, status, nextStore, sent, toasts }) => {
  const world = await show(part);
  world.faults.push({ match: 'CART_ADD', status, delay_ms: 100 });
  const toast = jest.fn();
  const stop = subscribeToAction('SHOW_TOAST', toast);
  fireEvent.press(screen.getByText('Add to cart', HIDDEN));
  expect(toast).not.toHaveBeenCalled();
  if (nextStore) await changeToStore(nextStore);
  await wait(500);
  stop();
  expect(requestsTo(world, 'CART_ADD').map(({ body }) => body)).toMatchObject(sent);
  expect(toast).toHaveBeenCalledTimes(toasts);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(status ? ['Error'] : []);
});

const PIECES = { type: PRODUCT.BY_WEIGHT, hasCustomLabel: true, unitWeight: 0.4 };
test.each<[Partial<ReceiptProduct>, Props, string, string[]]>([
  [
    { actual_total: 5.5 },
    { feedbackMode: true },
    'Whole milk 3 delivered for $5.50',
    ['Report issue', 'Add to cart'],
  ],
  [
    { actual_total: 0, customerOrderLineFeedback: { reason: 'Missing' } },
    { feedbackMode: true, hideAddToCart: true },
    'Whole milk 3 delivered for $6.00',
    [],
  ],
  [{ quantity: 1.2 }, {}, 'Whole milk 3 delivered for $6.00', ['Add to cart']],
  [{ ...PIECES, purchaseLimit: 2.3 }, {}, 'Whole milk 3 delivered for $6.00', []],
  [{ ...REQUEST, unitPrice: 0 }, {}, 'Basil 3 delivered', ['Add to cart']],
  [
    { ...REQUEST, unitPrice: 0, actual_total: 4 },
    {},
    'Basil 3 delivered for $4.00',
    ['Add to cart'],
  ],
  [{}, { outOfStock: true, canAddToCart: false }, 'Whole milk out of stock', []],
  [
    { onSale: true, salePrice: 1.5, unitSalePrice: 1.5 },
    { isSettled: false },
    'Whole milk 3 for $4.50',
    ['Add to cart'],
  ],
])('%j with %j is spoken as "%s"', async (part, props, label, actions) => {
  await show(part, props);
  const row = screen.getByRole('button', { name: label });
  const labels = row.props.accessibilityActions.map((action: { label: string }) => action.label);
  expect(labels).toEqual(['Open product details', ...actions]);
  expect(screen.queryByText('$0.00', HIDDEN)).toBeNull();
});
