/*
 * Lists fruit, vegetables, greens, baked goods, meat and seafood, and shows both shapes that food
 * can take. The produce has diets but no facts or ingredients, so it gets no nutrition label and
 * is still food; the bakery, meat and seafood aisles have facts, and ingredients with each item.
 * These aisles come first in aisleProducts and take the ids 10201 to 10269. An item put in or
 * taken out here therefore shifts the id of everything behind it, in the other aisles as well, and
 * with it which products are on sale or marked as healthy.
 */
import type { Aisle } from './Aisle';

/**
 * A size has to read exactly 'per lb' for a product to get the unit weight of 0.5; the
 * strawberries at '1 lb' are sold as a pack and get none. The yellow peaches, fourth in line, have
 * the id 10204 and so are on sale: 2.79 × 8 rounds to 22, which gives 2.19. The cherries after
 * them, 10205, are a healthy choice. Bread fills two aisles of category 1301, since diets hold for
 * a whole aisle: the one with the brioche buns, made with butter, can't be called dairy_free as
 * the other is.
 */
export const FRESH: Aisle[] = [
{
category: 110101, brand: 'Sunny Acres', blurb: 'Picked ripe and packed the same day.', diets: ['vegan', 'non_gmo'], items: [
['Honeycrisp apples', '🍎', 'per lb', 2.49],
['Granny Smith apples', '🍏', 'per lb', 1.99],
['Bartlett pears', '🍐', 'per lb', 1.89],
['Yellow peaches', '🍑', 'per lb', 2.79],
['Sweet cherries', '🍒', 'per lb', 5.99],
]},
{
category: 110102, brand: 'Sunny Acres', blurb: 'Keep them cold, and rinse just before eating.', diets: ['vegan', 'organic'], items: [
['Strawberries', '🍓', '1 lb', 3.99],
['Blueberries', '🫐', '1 pint', 4.49],
['Seedless red grapes', '🍇', 'per lb', 2.99],
]},
{
category: 110103, brand: 'Sunny Acres', blurb: 'Heavy with juice, from groves in the Rio Grande Valley.', diets: ['vegan', 'non_gmo'], items: [
['Navel oranges', '🍊', '4 lb', 5.49],
['Lemons', '🍋', '2 lb', 3.79],
]},
{
category: 110104, brand: 'Sunny Acres', blurb: 'Leave it on the counter until it smells sweet.', diets: ['vegan', 'fair_trade'], items: [
['Pineapple', '🍍', '1 ct', 3.49],
['Mango', '🥭', '1 ct', 1.29],
['Kiwi', '🥝', '1 ct', 0.69],
['Coconut', '🥥', '1 ct', 2.99],
['Seedless watermelon', '🍉', '1 ct', 5.99],
['Honeydew melon', '🍈', '1 ct', 4.29],
]},
{
category: 1102, brand: 'Sunny Acres', blurb: 'From farms within a day’s drive.', diets: ['vegan', 'gluten_free'], items: [
['Vine tomatoes', '🍅', 'per lb', 2.29],
['Carrots', '🥕', '2 lb', 1.99],
['Broccoli', '🥦', 'per lb', 2.19],
['Sweet corn', '🌽', '1 ear', 0.59],
['Cucumber', '🥒', '1 ct', 0.89],
['Green bell pepper', '🫑', '1 ct', 0.99],
['Eggplant', '🍆', '1 ct', 1.79],
['Russet potatoes', '🥔', '5 lb', 3.99],
['Sweet potatoes', '🍠', 'per lb', 1.29],
['Yellow onions', '🧅', '3 lb', 2.99],
['Garlic', '🧄', '1 head', 0.69],
['Red chilies', '🌶️', '4 oz', 1.49],
]},
{
category: 1103, brand: 'Meadow', pack: 'bag', blurb: 'Washed three times and ready to use.', diets: ['vegan', 'organic'], items: [
['Baby spinach', '🍃', '5 oz', 3.29],
['Spring mix', '🥗', '5 oz', 3.49],
['Romaine hearts', '🥬', '3 ct', 3.79],
['Wild arugula', '🌱', '5 oz', 3.29],
['Fresh basil', '🌿', '2 oz', 2.49],
['Cilantro', '☘️', '2 oz', 1.19],
]},
{
category: 1301, brand: 'Hearthstone', blurb: 'Baked before dawn, on stone.', facts: ['1 slice (50g)', 1.5, 25, 2, 5, 240], diets: ['vegetarian', 'dairy_free'], items: [
['Sandwich bread', '🍞', '24 oz', 3.29, 'Wheat flour, water, yeast, sugar, salt'],
['French baguette', '🥖', '10 oz', 2.49, 'Wheat flour, water, yeast, salt'],
['Sesame bagels', '🥯', '6 ct', 4.49, 'Wheat flour, water, malt, sesame, yeast, salt'],
['Pita bread', '🫓', '6 ct', 2.99, 'Wheat flour, water, olive oil, yeast, salt'],
['Soft pretzel', '🥨', '1 ct', 1.79, 'Wheat flour, water, malt, yeast, coarse salt'],
]},
{
category: 1301, brand: 'Hearthstone', pack: 'bag', blurb: 'Soft for days, and good for the freezer.', facts: ['1 piece (55g)', 3, 27, 3, 5, 280], diets: ['vegetarian'], items: [
['Whole wheat bread', '🍞', '24 oz', 3.99, 'Whole wheat flour, water, honey, yeast, salt'],
['Flour tortillas', '🌯', '10 ct', 2.79, 'Wheat flour, water, canola oil, salt'],
['Brioche burger buns', '🍔', '4 ct', 4.29, 'Wheat flour, eggs, butter, sugar, yeast'],
['Hot dog rolls', '🌭', '8 ct', 2.99, 'Wheat flour, water, sugar, yeast, salt'],
]},
{
category: 1302, brand: 'Hearthstone', blurb: 'Best on the day, and better still warmed.', facts: ['1 piece (70g)', 14, 33, 15, 5, 250], diets: ['vegetarian'], items: [
['Croissants', '🥐', '4 ct', 5.49, 'Wheat flour, butter, sugar, yeast, salt'],
['Chocolate donuts', '🍩', '6 ct', 5.99, 'Wheat flour, sugar, cocoa, eggs, canola oil'],
['Belgian waffles', '🧇', '4 ct', 4.79, 'Wheat flour, butter, pearl sugar, eggs'],
['Bakery cookies', '🍪', '12 ct', 5.49, 'Wheat flour, chocolate, butter, sugar, eggs'],
]},
{
category: 1303, brand: 'Hearthstone', blurb: 'Made by hand in our own kitchen.', facts: ['1 serving (110g)', 18, 48, 32, 4, 260], diets: ['vegetarian'], items: [
['Apple pie', '🥧', '9 in', 9.99, 'Apples, wheat flour, butter, sugar, cinnamon'],
['Strawberry shortcake', '🍰', '1 slice', 4.29, 'Cream, strawberries, wheat flour, sugar, eggs'],
['Vanilla cupcakes', '🧁', '6 ct', 7.49, 'Sugar, wheat flour, butter, eggs, vanilla'],
['Caramel flan', '🍮', '16 oz', 6.49, 'Cream, eggs, sugar, vanilla'],
]},
{
category: 1401, brand: 'Lone Oak', pack: 'tray', blurb: 'Raised on Texan ranches and cut fresh every morning.', facts: ['4 oz (112g)', 16, 0, 0, 22, 75], diets: ['keto', 'gluten_free'], items: [
['Ribeye steak', '🥩', 'per lb', 15.99, 'Beef'],
['Lean ground beef', '🍔', '1 lb', 6.49, 'Beef'],
['Beef chuck roast', '🐂', 'per lb', 7.49, 'Beef'],
['Pork chops', '🐖', 'per lb', 4.99, 'Pork'],
['Baby back ribs', '🍖', 'per lb', 5.99, 'Pork'],
['Smoked bacon', '🥓', '12 oz', 6.99, 'Pork, water, sea salt, celery powder'],
['Beef franks', '🌭', '14 oz', 5.49, 'Beef, water, salt, paprika, garlic'],
]},
{
category: 1402, brand: 'Lone Oak', pack: 'tray', blurb: 'Air chilled, and raised without antibiotics.', facts: ['4 oz (112g)', 7, 0, 0, 23, 85], diets: ['keto', 'gluten_free'], items: [
['Chicken breasts', '🐔', 'per lb', 4.99, 'Chicken'],
['Chicken drumsticks', '🍗', 'per lb', 2.29, 'Chicken'],
['Whole chicken', '🐓', '4.5 lb', 11.49, 'Chicken'],
['Ground turkey', '🦃', '1 lb', 5.29, 'Turkey, rosemary extract'],
['Duck breast', '🦆', '8 oz', 9.99, 'Duck'],
]},
{
category: 1403, brand: 'Tidewater', pack: 'tray', blurb: 'Responsibly caught, and on ice all the way.', facts: ['4 oz (112g)', 4, 0, 0, 21, 160], diets: ['keto', 'dairy_free'], items: [
['Salmon fillet', '🐟', 'per lb', 12.99, 'Salmon'],
['Gulf shrimp', '🦐', '1 lb', 10.99, 'Shrimp, salt'],
['Lump crab meat', '🦀', '8 oz', 14.49, 'Blue crab'],
['Lobster tails', '🦞', '2 ct', 19.99, 'Lobster'],
['Calamari rings', '🦑', '12 oz', 7.99, 'Squid'],
['Fresh oysters', '🦪', '12 ct', 13.99, 'Oysters'],
]},
];
