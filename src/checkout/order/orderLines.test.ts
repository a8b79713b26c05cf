import { areSameOrderLines, getOrderLinesFromCartProducts } from './orderLines';

const milk = { id: 101, name: 'Milk', type: 'normal', quantity: 2, note: 'Cold', coupon_id: '55' };
const bananas = { id: 102, name: 'Bananas', type: 'by weight', quantity: 1.2 };
const basil = { name: 'Basil', type: 'custom', isCustomProduct: true, quantity: 1, coupon_id: '9' };
const linesOf = getOrderLinesFromCartProducts;

test('the cart goes out line by line: pounds as they are, a special request by its text', () => {
  expect(JSON.parse(JSON.stringify(linesOf([milk, bananas, basil])))).toEqual([
    {
      requested_product_id: 101,
      requested_qty: 2,
      notes: 'Cold',
      requested_product_type: 'Product',
      coupon_id: '55',
    },
    { requested_product_id: 102, requested_qty: 1.2, notes: '', requested_product_type: 'Product' },
    {
      requested_qty: 1,
      notes: '',
      requested_product_type: 'CustomProduct',
      requested_product_attributes: { description: 'Basil' },
    },
  ]);
});

test.each([
  ['in another sequence', [basil, milk], true],
  ['with a line less', [milk], false],
  ['with another quantity', [{ ...milk, quantity: 3 }, basil], false],
  ['without the coupon', [{ ...milk, coupon_id: undefined }, basil], false],
  ['with another request', [milk, { ...basil, name: 'Mint' }], false],
])('a cart %s', (_, products, isSame) => {
  expect(areSameOrderLines(linesOf([milk, basil]), linesOf(products))).toBe(isSame);
});
