import type { Cents } from '../../records/orders';
import type { Goods, KeptCoupon, KeptProduct } from '../../shop/goods';
import { eveningIn } from './eveningIn';

const DISCLAIMER = 'One use per customer. Not valid with other coupons for the same item.';

function coupon(
  number: number,
  face_value: Cents,
  needs: number,
  products: KeptProduct[],
  details: Partial<KeptCoupon> = {},
): KeptCoupon {
  const { brand_name } = products[0]!;
  const names = products.map(({ name }) => name.toLowerCase()).join(' or ');
  return {
    coupon_id: `c-${number}`,
    store_id: 1,
    face_value,
    description: `Save $${(face_value / 100).toFixed(2)} on ${needs} ${brand_name} ${names}`,
    disclaimer: DISCLAIMER,
    coupon_provider: brand_name,
    expired_at: eveningIn(10 + (number % 20)),
    applied_product_quantity: needs,
    product_ids: products.map(({ id }) => id),
    ...details,
  };
}

export function demoCoupons(products: Goods['products']): Goods['coupons'] {
  const coupons = [
    coupon(101, 75, 1, [products[10022]!]),
    coupon(102, 100, 2, [products[10023]!], { expired_at: eveningIn(1) }),
    coupon(103, 200, 5, [products[10024]!]),
    coupon(104, 50, 2, [products[10025]!], { hides_barcodes: true }),
    coupon(105, 100, 2, [products[10026]!]),
  ];
  return Object.fromEntries(coupons.map((one) => [one.coupon_id, one]));
}
