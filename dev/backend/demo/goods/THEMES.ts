import type { KeptCollection } from '../../shop/goods';

type Theme = Omit<KeptCollection, 'product_ids'> & { products: string };

const look = (colour: string, motifs: string) => ({ colour, motifs: motifs.split(' ') });

/** What heroes and featured promotions lead to. */
export const THEMES: Theme[] = [
  {
    id: 4201,
    name: 'Summer',
    tag_line: 'Everything for long days outside',
    look: look('#F2A516', '🍉 🌽 🍍 🍋 🕶️ 🍓 🌞 🥥 🍑 🍒 🌺'),
    products:
      'Lemonade, Strawberry ice cream, Sunscreen SPF 50, Seedless watermelon, Sweet corn, Sun hat, Flip-flops, Baby back ribs, Beef franks, Hot dog rolls',
  },
  {
    id: 4202,
    name: 'Taco night',
    tag_line: 'On the table in twenty minutes',
    look: look('#E8692E', '🌮 🥑 🌶️ 🍅 🌽 🧅'),
    products:
      'Corn tortilla triangles, Hot sauce, Black beans, Avocado, Red chilies, Vine tomatoes, Flour tortillas, Lean ground beef, Sour cream, Cilantro, Pepper jack',
  },
  {
    id: 4203,
    name: 'Pasta, perfected',
    tag_line: 'Good sauce, basil and lots of cheese',
    look: look('#D9A521', '🧀 🍅 🧄 🌿 🥖'),
    products:
      'Spaghetti, Pasta sauce, Fresh basil, Extra virgin olive oil, Vine tomatoes, Garlic, French baguette, Grated parmesan, Arrabbiata sauce, Spinach fettuccine, Buffalo milk mozzarella',
  },
  {
    id: 4204,
    name: 'Slow mornings',
    tag_line: 'Fresh coffee and warm pastries',
    look: look('#D9913D', '🥐 ☕ 🍓 🧇 🍊 🫐 🥯 🥞 🍩 🍳'),
    products:
      'Espresso coffee beans, Orange juice, Strawberry jam, Croissants, Belgian waffles, Strawberries, Sesame bagels, Breakfast blend coffee, Wildflower honey, Chocolate donuts',
  },
  {
    id: 4205,
    name: 'Fresh from the farm',
    tag_line: 'Picked this week, at your door today',
    look: look('#63A844', '🥦 🥕 🍎 🌽 🍅 🍓 🍐 🍇 🍆 🍑'),
    products:
      'Spring mix, Apple juice, Wildflower honey, Broccoli, Carrots, Kale, Vine tomatoes, Honeycrisp apples, Sweet corn, Eggplant, Strawberries, Green bell pepper, Seedless red grapes, Bartlett pears, Yellow peaches',
  },
  {
    id: 4206,
    name: 'Cool down',
    tag_line: 'Ice cream, cold drinks and ripe fruit',
    look: look('#2BA9C9', '🍉 🍧 🍒 🍍 🧊 🍋 🥥 🍓 🥭 🍦'),
    products:
      'Mango frozen yogurt, Lemon seltzer, Orange soda, Pineapple, Seedless watermelon, Sweet cherries, Chocolate ice cream, Coffee gelato, Lemonade, Coconut, Cookie dough ice cream',
  },
  {
    id: 4207,
    name: 'Fire up the grill',
    tag_line: 'Steaks, buns and all the fixings',
    look: look('#D1493C', '🍔 🌽 🌭 🫑 🍅 🥩 🍗 🧅 🌶️ 🥒'),
    products:
      'Brioche burger buns, Tomato ketchup, Craft cola, Sweet corn, Green bell pepper, Yellow onions, Ribeye steak, Baby back ribs, Beef franks, Chicken drumsticks, Barbecue kettle crisps',
  },
  {
    id: 4208,
    name: 'A fresh start',
    tag_line: 'All you need for a sparkling home',
    look: look('#4F8FD9', '🧽 🍋 🫧'),
    products:
      'Laundry detergent, Paper towels, Glass cleaner, Kitchen sponges, Mop bucket, Lemons, Dish soap, All-purpose cleaner, Bathroom cleaner, Corn broom, Trash bags',
  },
];
