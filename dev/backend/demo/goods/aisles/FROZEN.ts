/*
 * Lists frozen desserts, meals and vegetables, one aisle for each of their categories. All three
 * have facts, so everything here gets a nutrition label and counts as food, even the meals, which
 * state no diets. The ids follow from the order, 10407 to 10420.
 */
import type { Aisle } from './Aisle';

/**
 * The meals range from pork dumplings to bean burritos, and a diet named on their aisle would be
 * claimed for all of them. The burritos, 10414, are on sale: 5.29 × 8 rounds to 42, which gives
 * 4.19. The chicken curry after them, 10415, is a healthy choice on the strength of the aisle's
 * facts alone.
 */
export const FROZEN: Aisle[] = [
  {
    category: 1901,
    brand: 'Polarine',
    pack: 'tub',
    blurb: 'Slow churned. Let it stand five minutes before you scoop.',
    facts: ['2/3 cup (120g)', 12, 29, 26, 4, 70],
    diets: ['vegetarian'],
    items: [
      ['Chocolate ice cream', '🍫', '1 pint', 5.49, 'Cream, sugar, cocoa, egg yolks'],
      ['Strawberry ice cream', '🍓', '1 pint', 5.49, 'Cream, strawberries, sugar, egg yolks'],
      ['Cookie dough ice cream', '🍪', '1 pint', 5.79, 'Cream, sugar, wheat flour, chocolate'],
      ['Coffee gelato', '☕', '1 pint', 5.99, 'Milk, cream, sugar, espresso'],
      ['Mango frozen yogurt', '🥭', '1 pint', 4.99, 'Cultured milk, mango, sugar, cream'],
    ],
  },
  {
    category: 1902,
    brand: 'Polarine',
    pack: 'box',
    blurb: 'From the freezer to the table in twenty minutes.',
    facts: ['1 serving (200g)', 14, 42, 5, 15, 720],
    items: [
      ['Pepperoni pizza', '🍕', '21 oz', 6.99, 'Wheat flour, mozzarella, tomatoes, pepperoni'],
      ['Pork dumplings', '🥟', '16 oz', 6.49, 'Pork, cabbage, wheat flour, ginger, soy sauce'],
      ['Bean burritos', '🌯', '4 ct', 5.29, 'Wheat tortillas, pinto beans, rice, cheese'],
      ['Chicken curry with rice', '🍛', '12 oz', 4.79, 'Rice, chicken, tomatoes, cream, spices'],
      ['Breaded shrimp', '🍤', '12 oz', 8.49, 'Shrimp, wheat flour, canola oil, salt'],
    ],
  },
  {
    category: 1903,
    brand: 'Polarine',
    pack: 'bag',
    blurb: 'Frozen within hours of the harvest.',
    facts: ['1 cup (90g)', 1, 14, 3, 3, 25],
    diets: ['vegan', 'gluten_free'],
    items: [
      ['French fries', '🍟', '32 oz', 3.79, 'Potatoes, sunflower oil, salt'],
      ['Broccoli florets', '🥦', '16 oz', 2.29, 'Broccoli'],
      ['Corn kernels', '🌽', '16 oz', 1.89, 'Sweet corn'],
      ['Stir-fry vegetables', '🥕', '16 oz', 2.99, 'Carrots, snap peas, broccoli, water chestnuts'],
    ],
  },
];
