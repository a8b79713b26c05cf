/*
 * Lists what is not food: cleaning and paper goods, bath products, clothes and party supplies. No
 * aisle here has facts or diets and no item has ingredients, so these products carry no nutrition
 * label and no healthy mark, whatever their id. They come last in aisleProducts, as 10421 to
 * 10454, so an item added at the very end leaves the ids of all the others as they are.
 */
import type { Aisle } from './Aisle';

/**
 * The kitchen sponges, 10425, have an id that divides by 5 and are still no healthy choice. Sales
 * do apply here, and a price in whole dollars also ends in 9 once reduced: the baseball cap,
 * 10444, goes from 12 to 96 × 10 - 1 = 959 cents, or 9.59. Category 22 has no subcategories, so
 * the party goods hang directly on it. They take two aisles because pack holds for a whole aisle,
 * and the piñata and the gift box don't come in a bag.
 */
export const HOME: Aisle[] = [
  {
    category: 2001,
    brand: 'Brightly',
    pack: 'bottle',
    blurb: 'Made with plant-based cleaners, in a recycled bottle.',
    items: [
      ['All-purpose cleaner', '✨', '28 fl oz', 3.79],
      ['Glass cleaner', '🪟', '26 fl oz', 3.49],
      ['Laundry detergent', '🧺', '64 fl oz', 10.99],
      ['Bathroom cleaner', '🛁', '28 fl oz', 3.99],
    ],
  },
  {
    category: 2001,
    brand: 'Brightly',
    blurb: 'Built to last, and easy to rinse.',
    items: [
      ['Kitchen sponges', '🧽', '6 ct', 3.29],
      ['Corn broom', '🧹', '1 ct', 11.99],
      ['Mop bucket', '🪣', '3 gal', 6.49],
    ],
  },
  {
    category: 2002,
    brand: 'Brightly',
    pack: 'bag',
    blurb: 'Strong, and made of recycled material.',
    items: [
      ['Bath tissue', '🧻', '12 rolls', 10.49],
      ['Paper towels', '💧', '6 rolls', 8.99],
      ['Dinner napkins', '🍽️', '200 ct', 3.49],
      ['Trash bags', '🗑️', '40 ct', 7.99],
    ],
  },
  {
    category: 2003,
    brand: 'Brightly',
    pack: 'bottle',
    blurb: 'Gentle enough for every day.',
    items: [
      ['Coconut shampoo', '🥥', '12 fl oz', 5.99],
      ['Rose body wash', '🌹', '16 fl oz', 5.49],
      ['Foaming hand soap', '🧼', '10 fl oz', 2.99],
      ['Sunscreen SPF 50', '🌞', '6 fl oz', 9.49],
    ],
  },
  {
    category: 2101,
    brand: 'Threadwell',
    blurb: 'Cut for comfort, and made to be washed often.',
    items: [
      ['Straight jeans', '👖', '1 ct', 34],
      ['Running shorts', '🩳', '1 ct', 16],
      ['Summer dress', '👗', '1 ct', 29],
      ['Rain coat', '🧥', '1 ct', 45],
    ],
  },
  {
    category: 2102,
    brand: 'Threadwell',
    blurb: 'Light on the foot, with a sole that grips.',
    items: [
      ['Canvas sneakers', '👟', '1 pair', 28],
      ['Flip-flops', '🩴', '1 pair', 8],
      ['Hiking boots', '🥾', '1 pair', 59],
      ['Ballet flats', '🥿', '1 pair', 24],
    ],
  },
  {
    category: 2103,
    brand: 'Threadwell',
    blurb: 'One size, for all weathers.',
    items: [
      ['Baseball cap', '🧢', '1 ct', 12],
      ['Knit scarf', '🧣', '1 ct', 15],
      ['Winter gloves', '🧤', '1 pair', 11],
      ['Sun hat', '👒', '1 ct', 18],
    ],
  },
  {
    category: 22,
    brand: 'Hooray',
    pack: 'bag',
    blurb: 'Everything looks better with a bit of color.',
    items: [
      ['Balloons', '🎈', '25 ct', 3.49],
      ['Paper confetti', '🎊', '2 oz', 2.49],
      ['Cake candles', '🕯️', '24 ct', 1.99],
      ['Cone hats', '🥳', '8 ct', 3.99],
      ['Gift bows', '🎀', '12 ct', 2.99],
    ],
  },
  {
    category: 22,
    brand: 'Hooray',
    blurb: 'Ready for the big day.',
    items: [
      ['Donkey piñata', '🪅', '1 ct', 16.99],
      ['Gift box', '🎁', '1 ct', 4.49],
    ],
  },
];
