import type { Id } from '../../records/people';
import type { Goods } from '../../shop/goods';
import type { Brand } from './brands';
import { idsNamed } from './idsNamed';

const SHOWN_BRANDS: Brand[] = [
  'Blue Barn',
  'Meadow',
  'Sunrise',
  'Hill Roast',
  'Nutwood',
  'Polarine',
];

// prettier-ignore
const THEMES: [id: Id, name: string, tag_line: string, products: string[]][] = [
  [4201, 'Summer', 'Everything for long days outside', ['Lemonade', 'Strawberry ice cream', 'Sunscreen SPF 50', 'Seedless watermelon', 'Sweet corn', 'Sun hat', 'Flip-flops', 'Baby back ribs', 'Beef franks', 'Hot dog rolls']],
  [4202, 'Taco night', 'Dinner for the whole table in twenty minutes', ['Corn tortilla triangles', 'Hot sauce', 'Black beans', 'Avocado', 'Red chilies', 'Vine tomatoes', 'Flour tortillas', 'Lean ground beef', 'Sour cream', 'Cilantro', 'Pepper jack']],
  [4203, 'Pasta, perfected', 'A good sauce, fresh basil and plenty of cheese', ['Spaghetti', 'Pasta sauce', 'Extra virgin olive oil', 'Vine tomatoes', 'Garlic', 'French baguette', 'Fresh basil', 'Grated parmesan', 'Arrabbiata sauce', 'Spinach fettuccine', 'Buffalo milk mozzarella']],
  [4204, 'Slow mornings', 'Fresh coffee and something from the bakery', ['Espresso coffee beans', 'Orange juice', 'Strawberry jam', 'Croissants', 'Belgian waffles', 'Strawberries', 'Sesame bagels', 'Breakfast blend coffee', 'Wildflower honey', 'Chocolate donuts']],
  [4205, 'Fresh from the farm', 'Picked this week, at your door today', ['Broccoli', 'Carrots', 'Kale', 'Vine tomatoes', 'Honeycrisp apples', 'Sweet corn', 'Eggplant', 'Strawberries', 'Green bell pepper', 'Seedless red grapes', 'Bartlett pears', 'Yellow peaches']],
  [4206, 'Cool down', 'Ice cream, cold drinks and ripe fruit', ['Mango frozen yogurt', 'Lemon seltzer', 'Orange soda', 'Pineapple', 'Seedless watermelon', 'Sweet cherries', 'Chocolate ice cream', 'Coffee gelato', 'Lemonade', 'Coconut', 'Cookie dough ice cream']],
  [4207, 'Fire up the grill', 'Steaks, buns and all the fixings', ['Brioche burger buns', 'Tomato ketchup', 'Craft cola', 'Sweet corn', 'Green bell pepper', 'Yellow onions', 'Ribeye steak', 'Baby back ribs', 'Beef franks', 'Chicken drumsticks', 'Barbecue kettle crisps']],
  [4208, 'A fresh start', 'All you need for a sparkling home', ['Laundry detergent', 'Paper towels', 'Glass cleaner', 'Kitchen sponges', 'Mop bucket', 'Lemons', 'Dish soap', 'All-purpose cleaner', 'Bathroom cleaner', 'Corn broom', 'Trash bags']],
];

export function demoCollections(products: Goods['products']): Goods['collections'] {
  const picked = (id: Id, name: string, names: string[]) => ({
    id,
    name,
    product_ids: idsNamed(products, ...names),
  });
  const collections = [
    picked(4001, 'Breakfast favorites', [
      'Corn flakes',
      'Granola',
      'Rolled oats',
      'Berry muesli',
      'Pancake mix',
      'Maple syrup',
      'Strawberry jam',
      'Orange juice',
    ]),
    picked(4002, 'Snacks to share', [
      'Granola',
      'Chips',
      'Movie night popcorn',
      'Cheese puffs',
      'Barbecue kettle crisps',
      'Texas pecans',
      'Gummy bears',
    ]),
    picked(4003, 'Lunch box snacks', ['Oat bars']),
    ...SHOWN_BRANDS.map((brand, index) => ({
      id: 4101 + index,
      name: brand,
      product_ids: Object.values(products)
        .filter(({ brand_name }) => brand_name === brand)
        .map(({ id }) => id),
    })),
    ...THEMES.map(([id, name, tag_line, names]) => ({ ...picked(id, name, names), tag_line })),
  ];
  return Object.fromEntries(collections.map((one) => [one.id, one]));
}
