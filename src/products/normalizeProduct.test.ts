/*
 * Runs sparse server products through `normalizeProduct` and checks what comes out at three
 * levels: the fields of the record, the step that `quantityDelta` takes, and the four texts that
 * `productLabels` makes. The fixtures hold only the fields that a case needs, so each table also
 * exercises the defaults for everything left out. Cases build on `weighed` and `bananas` by
 * spreading them and overriding single fields.
 */
import { normalizeProduct } from './normalizeProduct';
import { price, pricePerLb, sizeDescriptor, sizeLabel } from './productLabels';
import type { ProductPromotion } from './ProductRecord';
import { quantityDelta } from './quantities';
import type { ServerProduct, ServerVariationParent } from './ServerProduct';

/**
 * Without a custom label the weight of 0.5 changes no price: `unitPrice` stays at the 2.5 of a
 * pound.
 */
const weighed: ServerProduct = { product_type: 'by weight', price: 2.5, unit_weight: 0.5 };
/**
 * One piece costs 2.5 × 0.4 = 1 here, and a quantity of 1.2 pounds reads as 1.2 / 0.4 = 3 pieces.
 */
const bananas: ServerProduct = {
  ...weighed,
  has_custom_label: true,
  unit_weight: 0.4,
  description_label: ['banana', 'bananas'],
};
/**
 * `bogo` counts only together with `on_sale`, so both are set; the first table has a case with
 * `bogo` alone, which comes out false.
 */
const twoForOne = { on_sale: true, bogo: true, sale_price: 2 };
const promotion = (category_id: number, start_date: string, white_label_key = 'larko') =>
  ({ category_id, start_date, white_label_key }) as ProductPromotion;

// Among the promotions, 1 is of another brand, 2 and 3 began together so the later in the list
// wins, 5 began after them, and 4 has a date that parses to NaN, which no comparison lets through.
// Among the images, port 4000 keeps plain http as the configured origin, while 40001 only shares
// its first characters and becomes https.
test.each<[ServerProduct, object]>([
  [
    { brand_name: 'Acme', name: 'Milk' },
    { name: 'Acme Milk', key: 'Acme Milk' },
  ],
  [
    { product_id: 7, name: 'Milk', brand_name: null },
    { name: 'Milk', key: 7 },
  ],
  [{ bogo: true }, { bogo: false, nutrition_attributes_for_you: undefined }],
  [
    { ...bananas, quantity: 1.2 },
    { normalizedQuantity: 3, unitLabel: 'bananas', unitPrice: 1 },
  ],
  [
    { ...bananas, unit_weight: 0.25, quantity: 0.25 },
    { quantity: 0.25, unitLabel: 'banana' },
  ],
  [
    { ...weighed, quantity: 1, description_label: [] },
    { unitLabel: 'lb', unitPrice: 2.5 },
  ],
  [
    { images: [], image_url: 'https://a/1', secondary_images: ['', ...'1234567'.split('')] },
    { image: { url: '' }, imageAssets: { thumbnail: undefined, images: '123456'.split('') } },
  ],
  [
    {
      image: { url: 'http://a/1', original_size_url: '//a/2' },
      secondary_images: ['data:3', 'http://localhost:4000/4', 'http://localhost:40001/5'],
    },
    {
      image: { url: 'http://a/1' },
      imageAssets: {
        thumbnail: 'https://a/1',
        images: ['https://a/2', 'data:3', 'http://localhost:4000/4', 'https://localhost:40001/5'],
      },
    },
  ],
  [
    {
      cpg_promotions: [
        promotion(1, '2026-01-01', 'other'),
        promotion(2, '2026-02-01'),
        promotion(3, '2026-02-01'),
        promotion(4, 'soon'),
        promotion(5, '2026-03-01'),
      ],
    },
    { promotion: { category_id: 3 } },
  ],
  [{ ingredients: 'Oats' }, { nutrition: [{ ingredients: 'Oats', nutritionLabels: [] }] }],
  [
    {
      allergen_info: 'Nuts',
      nutritional_details: { products: [{ warnings: 'Nuts', labels: [{}] }] },
    },
    { nutrition: [{ warnings: '', nutritionLabels: [] }] },
  ],
  [
    {
      parent: {
        variation_sizes: [{ size: 'S' }],
        variation_colors: [],
      } as unknown as ServerVariationParent,
    },
    { parent: { variationDimensions: [{ key: 'size', options: [{ name: 'S' }] }] } },
  ],
])('%j is held with %j', (product, fields) => {
  const record = normalizeProduct(product);
  expect(record).toMatchObject(fields);
  // `toBe` compares identity: a second pass must hand back the same object, not an equal copy.
  expect(normalizeProduct(record)).toBe(record);
});

// Two pieces of 0.25 lb make a step of 0.5. A special request steps by 1 even with the offer, and
// a missing weight counts as 1.
test.each<[ServerProduct, number]>([
  [{ product_type: 'normal' }, 1],
  [{ product_type: 'normal', ...twoForOne }, 2],
  [{ product_type: 'normal', ...twoForOne, isCustomProduct: true }, 1],
  [{ ...weighed, unit_weight: 0.25, ...twoForOne }, 0.5],
  [{ ...weighed, unit_weight: null }, 1],
])('%j steps by %d', (product, step) =>
  expect(quantityDelta(normalizeProduct(product))).toBe(step),
);

// The texts stand in the order price, price per pound, approximate size label, size descriptor. At
// 0.59 a pound, half a pound costs 29.5 cents, which must round up to $0.30.
test.each<[ServerProduct, (string | undefined)[]]>([
  [{ product_type: 'normal', price: 3, size: '1 gal' }, ['$3.00', undefined, '1 gal', '1 gal']],
  [
    { ...bananas, ...twoForOne },
    ['$0.80', '$2.00 per lb', 'per banana (approx.)', 'About 0.4 lb per banana'],
  ],
  [
    { ...bananas, unit_weight: 1.5 },
    ['$3.75', '$2.50 per lb', 'per banana (approx.)', 'About 1.5 lbs per banana'],
  ],
  [
    { ...bananas, unit_weight: null },
    ['$2.50', '$2.50 per lb', 'per banana (approx.)', 'per banana'],
  ],
  [
    { ...bananas, unit_weight: 0.5, price: 0.59 },
    ['$0.30', '$0.59 per lb', 'per banana (approx.)', 'About 0.5 lb per banana'],
  ],
  [{ ...bananas, description_label: [] }, ['$2.50', '$2.50 per lb', 'per lb', 'per lb']],
])('%j reads %j', (product, texts) => {
  const p = normalizeProduct(product);
  expect([price(p, p.onSale), pricePerLb(p), sizeLabel(p, true), sizeDescriptor(p)]).toEqual(texts);
});
