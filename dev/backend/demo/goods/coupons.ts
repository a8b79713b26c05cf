import type { Cents } from '../../records/orders';
import type { Id } from '../../records/people';
import type { Goods, KeptCoupon, KeptProduct } from '../../shop/goods';
import { FIRST_AISLE_ID } from './aisleProducts';
import { eveningIn } from './eveningIn';
import { idsNamed } from './idsNamed';

const [PANTRY, SNACKS, HOUSEHOLD] = [15, 16, 20];
const LAST = 140;

const LONG_TEXT =
  'Save $1.50 on Brightly laundry detergent, 64 fl oz or larger, in any scent. Trial sizes, travel sizes, refill pouches and packs that come with a free gift are not included. The saving is taken off at checkout, once the bottle is in your cart, and cannot be paid out, passed on, or used together with another coupon for the same bottle. Should your shopper have to bring a replacement, the coupon stays in your wallet for next time.';

const aisleOf = ({ category_id }: KeptProduct) => Number(String(category_id).slice(0, 2));

function coupon(
  number: number,
  face_value: Cents,
  needs: number,
  products: KeptProduct[],
): KeptCoupon {
  const first = products[0]!;
  const names = products.map(({ name }) => name.toLowerCase()).join(' or ');
  const save = needs > 1 ? `Buy ${needs} and save` : 'Save';
  return {
    coupon_id: `c-${number}`,
    store_id: 1,
    category_id: aisleOf(first),
    face_value,
    description: `${save} $${(face_value / 100).toFixed(2)} on ${first.brand_name} ${names}`,
    disclaimer: 'One use per order. Not valid with other coupons for the same item.',
    coupon_provider: first.brand_name,
    expired_at: eveningIn(10 + (number % 20)),
    applied_product_quantity: needs,
    product_ids: products.map(({ id }) => id),
  };
}

export function demoCoupons({
  products,
  collections,
}: Pick<Goods, 'products' | 'collections'>): Goods['coupons'] {
  const named = (...names: string[]) => idsNamed(products, ...names).map((id) => products[id]!);
  const coupons: KeptCoupon[] = [
    coupon(101, 75, 1, named('Dish soap')),
    { ...coupon(102, 100, 2, named('Cereal', 'Raisin bran')), expired_at: eveningIn(1) },
    coupon(103, 200, 5, named('Tissues', 'Paper towels', 'Dinner napkins')),
    { ...coupon(104, 50, 2, named('Tea')), category_id: PANTRY, hides_barcodes: true },
    coupon(105, 100, 2, named('Chips', 'Cheese puffs')),
    { ...coupon(106, 150, 1, named('Laundry detergent')), description: LONG_TEXT },
    { ...coupon(107, 50, 1, named('Tomato ketchup')), expired_at: eveningIn(-2) },
    coupon(108, 100, 2, named('Cherry nut bars', 'Coconut date bars')),
    // By the piece, in colours and sizes, and by the pound.
    coupon(109, 25, 5, named('Bananas')),
    coupon(110, 500, 2, named('Cotton T-shirt')),
    coupon(111, 100, 1, named('Roast turkey')),
  ];

  // The rest go to products that have no offer yet: a promotion would hide their coupon.
  const taken: Id[] = [...coupons, collections[4001]!, collections[4002]!].flatMap(
    ({ product_ids }) => product_ids,
  );
  const others = Object.values(products)
    .filter((one) => one.id >= FIRST_AISLE_ID && !taken.includes(one.id))
    .filter((one) => [PANTRY, SNACKS, HOUSEHOLD].includes(aisleOf(one)));
  const missing = LAST - 100 - coupons.length;
  for (let index = 0; index < missing; index++) {
    const product = others[Math.floor((index * others.length) / missing)]!;
    const needs = index % 3 ? 1 : 2;
    const quarters = Math.max(1, Math.round(product.price * needs * 0.6));
    coupons.push(coupon(101 + coupons.length, quarters * 25, needs, [product]));
  }
  return Object.fromEntries(coupons.map((one) => [one.coupon_id, one]));
}
