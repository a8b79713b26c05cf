import type { Id } from '../../records/people';
import type { KeptProduct, Pack } from '../../shop/goods';
import type { Brand } from './brands';
import { attributesOf, type Facts, labelled } from './nutrition';

type Head = [id: Id, name: string, brand: Brand, size: string, price: number, category: Id];
type Details = Partial<KeptProduct> & { facts?: Facts };

function product(head: Head, motif: string, pack: Pack | null, details: Details): KeptProduct {
  const [id, name, brand_name, size, price, category_id] = head;
  const { facts, ...rest } = details;
  const label = facts && labelled(name, rest.ingredients ?? '', facts);
  return {
    id,
    name,
    brand_name,
    size,
    price,
    category_id,
    look: { motif, pack: pack ?? undefined },
    nutritional_details: label && { products: [label] },
    ...rest,
  };
}

/** The products that tests and journeys know by name, each made to show something. */
export const namedProducts = (): KeptProduct[] => [
  product([10001, 'Whole milk', 'Blue Barn', '1 gal', 3.5, 1201], '🥛', 'carton', {
    description:
      '<p>Creamy and fresh, from <b>family farms</b> in the Hill Country. Bottled within a day of milking.</p>',
    ingredients: 'Grade A milk, vitamin D3.',
    facts: ['1 cup (240ml)', 8, 12, 12, 8, 105],
    more_pictures: 2,
    bundle: { id: 501, name: 'Breakfast', product_ids: [10019, 10020] },
    recommended: { category_ids: [1501, 1703, 1301, 1603, 1101], visual_style: '2.1' },
  }),
  product([10002, 'Oat milk', 'Meadow', '64 fl oz', 4, 1201], '🌾', 'carton', {
    sale_price: 3,
    description: '<p>Mild and a little sweet by nature. Foams well, hot or cold.</p>',
    ingredients: 'Water, oats, sunflower oil, calcium carbonate, sea salt.',
    facts: ['1 cup (240ml)', 5, 16, 7, 3, 100],
    attributes: attributesOf('vegan'),
  }),
  product([10003, 'Sparkling water', 'Clear Creek', '1 L', 1.8, 1701], '🫧', 'bottle', {
    bogo: true,
    description: '<p>Spring water with fine bubbles, and nothing else.</p>',
    ingredients: 'Carbonated spring water.',
    facts: ['12 fl oz (355ml)', 0, 0, 0, 0, 10],
  }),
  product([10004, 'Bananas', 'Sunny Acres', 'per lb', 0.5, 110104], '🍌', null, {
    unit_weight: 0.4,
    has_custom_label: true,
    description_label: ['banana', 'bananas'],
    description: '<p>Picked green, ripened slowly. Tell your shopper how yellow you like them.</p>',
  }),
  product([10005, 'Roast turkey', 'Lone Oak', 'per lb', 9, 1402], '🦃', 'tray', {
    unit_weight: 0.5,
    description: '<p>Whole breast, roasted slowly with herbs.</p>',
    bullet_points: ['Sliced to order', 'No added nitrates', 'Best within five days'],
    ingredients: 'Turkey breast, water, sea salt, rosemary, sage.',
    facts: ['2 oz (56g)', 1, 1, 0, 12, 360],
  }),
  product([10006, 'Almonds', 'Nutwood', 'per lb', 8, 1602], '🌰', 'bag', {
    unit_weight: 0.25,
    has_custom_label: true,
    description_label: ['Package', 'Packages'],
    description: '<p>Whole and dry roasted, packed by the quarter pound.</p>',
    ingredients: 'Dry roasted almonds.',
    facts: ['1 oz (28g)', 15, 6, 1, 6, 0],
  }),
  product([10007, 'Cotton T-shirt', 'Threadwell', '1 ct', 15, 2101], '👕', null, {
    variation_parent: true,
    colors_without_swatch: ['White'],
    description: '<p>A crew neck in soft, combed cotton that keeps its shape.</p>',
    bullet_points: ['100% cotton', 'Regular fit', 'Machine wash cold'],
  }),
  product([10008, 'Ground coffee', 'Hill Roast', '12 oz', 9.5, 1703], '☕', 'bag', {
    purchase_limit: 2,
    description: '<p>A medium roast with notes of cocoa and toasted pecan, ground for drip.</p>',
    ingredients: 'Arabica coffee.',
    attributes: attributesOf('fair_trade'),
  }),
  product([10009, 'Eggs', 'Clover Hill', '12 ct', 4.2, 1203], '🥚', 'tray', {
    purchase_limit: 3,
    bogo: true,
    description: '<p>Large, grade A, from hens that roam.</p>',
    ingredients: 'Eggs.',
    facts: ['1 egg (50g)', 5, 0, 0, 6, 70],
  }),
  product([10010, 'Vanilla ice cream', 'Polarine', '1 pint', 5.5, 1901], '🍨', 'tub', {
    oos: true,
    description: '<p>Slow churned, and flecked with real vanilla bean.</p>',
    ingredients: 'Cream, skim milk, cane sugar, egg yolks, vanilla bean.',
    facts: ['2/3 cup (129g)', 18, 26, 25, 5, 70],
  }),
  product([10011, 'Rice cakes', 'Crunchtime', '4.5 oz', 2.4, 1601], '🍘', 'bag', {
    oos: true,
    description: '<p>Light, crisp and barely salted.</p>',
    ingredients: 'Whole grain brown rice, sea salt.',
    facts: ['1 cake (9g)', 0, 7, 0, 1, 15],
  }),
  product([10012, 'Greek yogurt', 'Blue Barn', '32 oz', 5.2, 1203], '🥣', 'tub', {
    low_stock: true,
    description: '<p>Strained until a spoon stands in it. Plain and tangy.</p>',
    ingredients: 'Cultured milk, live and active cultures.',
    facts: ['3/4 cup (170g)', 8, 6, 6, 16, 60],
  }),
  product([10013, 'Butter', 'Clover Hill', '16 oz', 4.5, 1203], '🧈', 'box', {
    low_stock: true,
    description: '<p>Four sticks of sweet cream butter, lightly salted.</p>',
    ingredients: 'Sweet cream, salt.',
    facts: ['1 tbsp (14g)', 11, 0, 0, 0, 90],
  }),
  product([10014, 'Pasta sauce', 'Red Vine', '24 oz', 3.8, 1503], '🍅', 'jar', {
    low_stock: true,
    description: '<p>Ripe tomatoes, simmered with basil and garlic.</p>',
    ingredients: 'Tomatoes, olive oil, onions, garlic, basil, salt.',
    facts: ['1/2 cup (125g)', 4, 9, 6, 2, 410],
  }),
  product([10015, 'Chicken broth', 'Good Table', '32 fl oz', 2.5, 1503], '🐔', 'carton', {
    low_stock: true,
    description: '<p>Clear and golden, for soups, gravy and risotto.</p>',
    ingredients: 'Chicken stock, carrots, celery, onions, sea salt.',
    facts: ['1 cup (240ml)', 0, 1, 1, 2, 570],
  }),
  product([10016, 'Red wine', 'Red Vine', '750 ml', 14, 1802], '🍷', 'wine', {
    description: '<p>A dry blend with dark cherry and soft tannins. 13.5% alcohol.</p>',
  }),
  product([10017, 'Lager', 'Copper Kettle', '6 × 12 fl oz', 10, 1801], '🍺', 'can', {
    sale_price: 8.5,
    description: '<p>Pale, crisp and cold-aged for six weeks. 4.8% alcohol.</p>',
  }),
  product([10018, 'Rye crackers', 'Hearthstone', '7 oz', 3.3, 1601], '🌾', 'box', {
    is_sponsored: true,
    description: '<p>Thin and nutty, baked twice. Made for cheese.</p>',
    ingredients: 'Whole rye flour, water, caraway, salt.',
    facts: ['4 crackers (28g)', 1, 21, 0, 3, 150],
  }),
  product([10019, 'Corn flakes', 'Sunrise', '18 oz', 4.2, 1501], '🌽', 'box', {
    description: '<p>Toasted golden, and crisp to the last spoon.</p>',
    ingredients: 'Milled corn, sugar, malt extract, salt.',
    facts: ['1 1/2 cups (42g)', 0, 36, 4, 3, 300],
  }),
  product([10020, 'Granola', 'Sunrise', '12 oz', 5.5, 1501], '🍯', 'bag', {
    description: '<p>Big clusters of oats and pecans, baked with honey.</p>',
    ingredients: 'Rolled oats, honey, pecans, sunflower oil, cinnamon.',
    facts: ['1/2 cup (55g)', 9, 36, 12, 6, 55],
  }),
  product([10021, 'Oat bars', 'Nutwood', '6 ct', 3.9, 1602], '🌾', 'box', {
    description: '<p>Chewy bars for lunch boxes and glove compartments.</p>',
    ingredients: 'Rolled oats, brown rice syrup, dates, coconut oil.',
    facts: ['1 bar (35g)', 4, 24, 9, 3, 75],
  }),
  product([10022, 'Dish soap', 'Brightly', '22 fl oz', 3.2, 2001], '🍋', 'bottle', {
    description: '<p>Hard on grease and kind to hands, with a scent of lemon.</p>',
  }),
  product([10023, 'Cereal', 'Sunrise', '14 oz', 4, 1501], '🥣', 'box', {
    description: '<p>Whole grain rings with a touch of honey.</p>',
    ingredients: 'Whole grain oats, sugar, honey, corn starch, salt.',
    facts: ['1 cup (37g)', 2, 30, 11, 3, 210],
  }),
  product([10024, 'Tissues', 'Brightly', '120 ct', 2.2, 2002], '☁️', 'box', {
    description: '<p>Three soft layers, without lotion or perfume.</p>',
  }),
  product([10025, 'Tea', 'Hill Roast', '20 bags', 3.6, 1703], '🫖', 'box', {
    description: '<p>A brisk, malty breakfast blend.</p>',
    ingredients: 'Black tea.',
  }),
  product([10026, 'Chips', 'Crunchtime', '8 oz', 3.4, 1601], '🥔', 'bag', {
    description: '<p>Cut thick and cooked in small kettles.</p>',
    ingredients: 'Potatoes, sunflower oil, sea salt.',
    facts: ['1 oz (28g)', 9, 16, 0, 2, 115],
  }),
  product([10027, 'Avocado', 'Sunny Acres', '1 ct', 1.25, 110104], '🥑', null, {
    featured: true,
    for_you: true,
    description: '<p>A large Hass, ready to eat in a day or two.</p>',
  }),
  product(
    [
      10028,
      'Stone-baked sourdough flatbread crisps with rosemary, roasted garlic and extra virgin olive oil, family size',
      'Hearthstone',
      '14 oz',
      6.8,
      1601,
    ],
    '🫓',
    'box',
    {
      description: '<p>Rolled thin, brushed with oil and baked on stone until they snap.</p>',
      ingredients: 'Wheat flour, olive oil, sourdough, garlic, rosemary, sea salt.',
      facts: ['3 crisps (30g)', 4, 20, 1, 4, 240],
    },
  ),
  product([10029, 'Paper plates', 'Brightly', '50 ct', 4.8, 2002], '', null, {
    look: undefined,
    description: '<p>Nine inches wide, sturdy and compostable.</p>',
  }),
  product([10030, 'Olive soap', 'Brightly', '4 oz', 2.9, 2003], '🫒', 'box', {
    description:
      '<p>A mild bar, cured for six weeks.</p><ul><li>For hands, face and body</li><li>Unscented</li></ul>',
  }),
  product([10031, 'Protein bar', 'Nutwood', '2.1 oz', 2.3, 1602], '💪', 'bag', {
    ingredients: 'Whey protein, dates, cashews, cocoa, sea salt.',
    facts: ['1 bar (60g)', 8, 23, 13, 20, 190],
  }),
  product([10032, 'Snack box', 'Crunchtime', '12 ct', 8.9, 1601], '🥨', 'box', {
    description: '<p>Twelve small bags, four of each kind.</p>',
    nutritional_details: {
      products: [
        labelled('Pretzels', 'Wheat flour, malt, yeast, salt.', ['1 bag (28g)', 1, 23, 1, 3, 380]),
        {
          ...labelled('Trail mix', 'Peanuts, cashews, dried cranberries, sunflower seeds.', [
            '1 bag (42g)',
            14,
            17,
            10,
            6,
            45,
          ]),
          warnings: 'Contains peanuts and tree nuts.',
        },
        labelled('Raisins', 'Sun-dried grapes.', ['1 bag (28g)', 0, 22, 18, 1, 5]),
      ],
    },
  }),
  product([10033, 'Peanut mix', 'Nutwood', '16 oz', 5.9, 1602], '🥜', 'jar', {
    description: '<p>Salted, honey roasted and chili peanuts in one jar.</p>',
    ingredients: 'Peanuts, honey, peanut oil, chili, salt.',
    facts: ['1 oz (28g)', 13, 7, 3, 7, 120],
    allergen_info: 'Contains peanuts. May contain tree nuts.',
    choking_hazard: 'Whole nuts are not for children under 4 years.',
  }),
  product([10034, 'Tofu', 'Meadow', '14 oz', 2.8, 1102], '🌱', 'tray', {
    description: '<p>Extra firm: it holds together in the pan and on the grill.</p>',
    ingredients: 'Water, organic soybeans, calcium sulfate.',
    facts: ['3 oz (85g)', 4, 2, 0, 9, 10],
    attributes: attributesOf('vegan', 'organic'),
  }),
  product([10035, 'Kale', 'Sunny Acres', '1 bunch', 2.1, 1103], '🥬', null, {
    description: '<p>Curly, dark green leaves for salads, soups and smoothies.</p>',
    attributes: attributesOf('vegan', 'organic'),
    nutrition_attributes_for_you: attributesOf('organic'),
  }),
  product([10036, 'Lentils', 'Good Table', '16 oz', 1.9, 1502], '🫘', 'bag', {
    is_healthy_choice: true,
    description: '<p>They need no soaking and are done in twenty minutes.</p>',
    ingredients: 'Brown lentils.',
    facts: ['1/4 cup (48g)', 0.5, 30, 1, 12, 0],
  }),
  product([10037, 'Old cereal', 'Good Table', '15 oz', 3.6, 1501], '🥣', 'box', {
    is_gone: true,
    description: '<p>Bran flakes after the recipe of 1952.</p>',
  }),
  product([10038, 'Cheddar', 'Clover Hill', '8 oz', 5.4, 1202], '🧀', 'tray', {
    description: '<p>Sharp and crumbly, aged for twelve months.</p>',
    ingredients: 'Milk, cheese cultures, salt, enzymes.',
    facts: ['1 oz (28g)', 9, 0, 0, 7, 180],
  }),
  product([10039, 'Picture puzzle', 'Hooray', '500 pieces', 12, 22], '🧩', 'box', {
    more_pictures: 8,
    description: '<p>An evening’s work for the whole table. 18 by 24 inches when done.</p>',
  }),
  product([10040, 'Birthday cake', 'Hearthstone', '8 in', 18, 1303], '🎂', null, {
    description: '<p>Three layers of vanilla sponge under buttercream. Serves twelve.</p>',
    ingredients: 'Sugar, wheat flour, butter, eggs, cream, vanilla.',
    facts: ['1 slice (95g)', 19, 52, 40, 4, 260],
    recommended: { category_ids: [1901, 1701, 1603], visual_style: '1' },
  }),
  product([10041, 'Wool socks', 'Threadwell', '1 pair', 6, 2102], '🧦', null, {
    sale_price: 5,
    variation_parent: true,
    description: '<p>Warm merino with a cushioned heel. One size fits most.</p>',
  }),
  product([10042, 'Arrabbiata sauce', 'Red Vine', '24 oz', 4.2, 1503], '🌶️', 'jar', {
    is_gone: true,
    description: '<p>Tomatoes, garlic and plenty of chili.</p>',
  }),
  product([10043, 'Olive oil spread', 'Meadow', '15 oz', 4.2, 1203], '🫒', 'tub', {
    description: '<p>Soft straight from the fridge, for bread and for baking.</p>',
    ingredients: 'Water, olive oil, sunflower oil, sea salt.',
    facts: ['1 tbsp (14g)', 8, 0, 0, 0, 75],
  }),
];
