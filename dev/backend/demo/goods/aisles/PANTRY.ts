/*
 * Lists what keeps in a cupboard: breakfast, grains, cans, oils and seasonings, and then the
 * snacks and sweets. Categories such as 1502 and 1503 return in several aisles, because brand,
 * pack, blurb, facts and diets are stated per aisle and a can of beans shares few of them with a
 * box of pasta. Every item has ingredients, and every aisle but the one with the spices has facts.
 * Between DAIRY and DRINKS in aisleProducts, these take the ids 10314 to 10373, so a change in
 * length here renumbers the drinks, the frozen food and the household goods.
 */
import type { Aisle } from './Aisle';

/**
 * Rolled oats open the list as 10314 and are on sale: 4.79 × 8 rounds to 38, which gives 3.79. An
 * amount of 0 stays 0 however it is varied, so the olive oil, 10346, differs from its aisle only
 * in fat, 14 × 1.08 = 15.12. The spices show their ingredients but no label; their diets still
 * make them food, and the Italian herbs, 10350, a healthy choice. Check a new item against all the
 * diets of its aisle: soy sauce lists wheat, which is fine there because that aisle doesn't claim
 * gluten_free.
 */
export const PANTRY: Aisle[] = [
{
category: 1501, brand: 'Sunrise', pack: 'box', blurb: 'A good start, in five minutes or less.', facts: ['1 serving (45g)', 3, 34, 8, 5, 160], diets: ['vegetarian'], items: [
['Rolled oats', '🌾', '42 oz', 4.79, 'Whole grain oats'],
['Apple cinnamon oatmeal', '🍎', '10 ct', 3.49, 'Oats, sugar, dried apples, cinnamon, salt'],
['Cocoa puffed rice', '🍫', '13 oz', 3.99, 'Rice, sugar, cocoa, salt'],
['Berry muesli', '🍓', '18 oz', 5.29, 'Oats, raisins, dried berries, hazelnuts'],
['Raisin bran', '🍇', '16 oz', 4.29, 'Whole wheat, raisins, wheat bran, sugar'],
['Pancake mix', '🥞', '32 oz', 3.29, 'Wheat flour, sugar, baking powder, salt'],
]},
{
category: 1501, brand: 'Good Table', pack: 'jar', blurb: 'For toast, porridge and spoons.', facts: ['1 tbsp (20g)', 0, 14, 13, 0, 0], diets: ['vegetarian', 'gluten_free'], items: [
['Wildflower honey', '🐝', '16 oz', 7.49, 'Honey'],
['Maple syrup', '🍁', '12 fl oz', 8.99, 'Maple syrup'],
['Strawberry jam', '🍓', '13 oz', 3.79, 'Strawberries, cane sugar, pectin'],
['Orange marmalade', '🍊', '13 oz', 3.99, 'Bitter oranges, cane sugar, pectin'],
]},
{
category: 1502, brand: 'Red Vine', pack: 'box', blurb: 'Cut with bronze dies, so that sauce clings.', facts: ['2 oz (56g)', 1, 42, 2, 7, 0], diets: ['vegan', 'non_gmo'], items: [
['Spaghetti', '🍝', '16 oz', 1.79, 'Durum wheat semolina'],
['Whole wheat penne', '🌾', '16 oz', 1.99, 'Whole durum wheat flour'],
['Elbow macaroni', '🧀', '16 oz', 1.69, 'Durum wheat semolina'],
['Spinach fettuccine', '🍃', '12 oz', 2.79, 'Durum wheat semolina, dried spinach'],
]},
{
category: 1502, brand: 'Good Table', pack: 'bag', blurb: 'A staple that keeps for a year in a dry place.', facts: ['1/4 cup (45g)', 1, 34, 0, 4, 0], diets: ['vegan', 'gluten_free'], items: [
['Jasmine rice', '🍚', '2 lb', 3.49, 'Jasmine rice'],
['Brown rice', '🌾', '2 lb', 2.79, 'Long grain brown rice'],
['Quinoa', '🥗', '16 oz', 4.99, 'White quinoa'],
['Rice noodles', '🍜', '8 oz', 2.49, 'Rice flour, water'],
['Yellow grits', '🌽', '24 oz', 2.99, 'Stone-ground corn'],
]},
{
category: 1502, brand: 'Good Table', pack: 'can', blurb: 'Cooked and ready: just warm them up.', facts: ['1/2 cup (130g)', 1, 21, 1, 7, 320], diets: ['vegan', 'gluten_free'], items: [
['Black beans', '🫘', '15 oz', 1.09, 'Black beans, water, sea salt'],
['Chickpeas', '🧆', '15 oz', 1.19, 'Chickpeas, water, sea salt'],
['Chili beans', '🌶️', '15 oz', 1.39, 'Pinto beans, tomatoes, chili, cumin, salt'],
]},
{
category: 1503, brand: 'Good Table', pack: 'can', blurb: 'Good to have at the back of the cupboard.', facts: ['2 tbsp (30ml)', 4, 9, 8, 2, 35], diets: ['vegetarian', 'gluten_free'], items: [
['Sweetened condensed milk', '🍮', '14 oz', 2.49, 'Milk, sugar'],
['Evaporated milk', '🥛', '12 fl oz', 1.59, 'Milk, vitamin D3'],
['Thick coconut milk', '🥥', '13.5 fl oz', 2.29, 'Coconut, water'],
]},
{
category: 1503, brand: 'Hearthstone', pack: 'bag', blurb: 'The same that we bake with.', facts: ['1/4 cup (30g)', 0.5, 23, 1, 3, 5], diets: ['vegetarian'], items: [
['Buttermilk biscuit mix', '🥮', '20 oz', 3.49, 'Wheat flour, dried buttermilk, baking powder'],
['All-purpose flour', '🌾', '5 lb', 3.79, 'Unbleached wheat flour'],
['Fine cornmeal', '🌽', '24 oz', 2.69, 'Whole grain corn'],
]},
{
category: 1503, brand: 'Red Vine', pack: 'bottle', blurb: 'A little goes a long way.', facts: ['1 tbsp (15ml)', 0, 3, 2, 0, 190], diets: ['vegan', 'dairy_free'], items: [
['Tomato ketchup', '🍅', '20 oz', 2.99, 'Tomatoes, vinegar, sugar, salt, spices'],
['Hot sauce', '🌶️', '5 fl oz', 2.49, 'Red chilies, vinegar, garlic, salt'],
['Balsamic vinegar', '🍇', '8.5 fl oz', 5.49, 'Grape must, wine vinegar'],
['Soy sauce', '🥢', '10 fl oz', 2.79, 'Water, soybeans, wheat, salt'],
]},
{
category: 1503, brand: 'Red Vine', pack: 'bottle', blurb: 'Pressed cold within hours of the harvest.', facts: ['1 tbsp (15ml)', 14, 0, 0, 0, 0], diets: ['vegan', 'keto'], items: [
['Extra virgin olive oil', '🫒', '17 fl oz', 9.99, 'Extra virgin olive oil'],
['Sunflower oil', '🌻', '32 fl oz', 5.29, 'Sunflower oil'],
]},
{
category: 1503, brand: 'Good Table', pack: 'jar', blurb: 'Packed in small batches, while the aroma is at its best.', diets: ['vegan'], items: [
['Salt & pepper grinder', '🧂', '3.5 oz', 4.49, 'Sea salt, black peppercorns'],
['Garlic powder', '🧄', '3 oz', 2.99, 'Dried garlic'],
['Italian herbs', '🌿', '0.8 oz', 2.79, 'Oregano, basil, thyme, rosemary'],
]},
{
category: 1601, brand: 'Crunchtime', pack: 'bag', blurb: 'Loud, and hard to put down.', facts: ['1 oz (28g)', 7, 18, 1, 2, 170], diets: ['vegetarian', 'gluten_free'], items: [
['Salt & pepper kettle crisps', '🧂', '8 oz', 3.59, 'Potatoes, sunflower oil, salt, black pepper'],
['Barbecue kettle crisps', '🔥', '8 oz', 3.59, 'Potatoes, sunflower oil, paprika, sugar, salt'],
['Corn tortilla triangles', '🌽', '11 oz', 3.29, 'Corn, sunflower oil, lime, salt'],
['Movie night popcorn', '🍿', '6 oz', 2.99, 'Popcorn, sunflower oil, butter, salt'],
['Cheese puffs', '🧀', '7 oz', 2.79, 'Cornmeal, sunflower oil, cheese, salt'],
['Sweet potato crisps', '🍠', '6 oz', 3.79, 'Sweet potatoes, sunflower oil, salt'],
['Plantain strips', '🍌', '5 oz', 2.49, 'Plantains, sunflower oil, salt'],
]},
{
category: 1602, brand: 'Nutwood', pack: 'jar', blurb: 'Roasted in small batches.', facts: ['1 oz (28g)', 15, 7, 2, 6, 90], diets: ['vegan', 'gluten_free'], items: [
['Salt & pepper cashews', '🧂', '10 oz', 7.49, 'Cashews, sea salt, black pepper'],
['Texas pecans', '🌰', '8 oz', 7.99, 'Pecans'],
['Creamy peanut spread', '🥜', '16 oz', 3.49, 'Peanuts, salt'],
['Sunflower seeds', '🌻', '12 oz', 2.99, 'Sunflower seeds, sea salt'],
['Pumpkin seeds', '🎃', '10 oz', 4.99, 'Pumpkin seeds, sea salt'],
]},
{
category: 1602, brand: 'Nutwood', pack: 'box', blurb: 'Wrapped one by one, for on the way.', facts: ['1 bar (40g)', 7, 22, 12, 4, 60], diets: ['vegan', 'non_gmo'], items: [
['Cherry nut bars', '🍒', '5 ct', 5.49, 'Dates, almonds, dried cherries'],
['Coconut date bars', '🥥', '5 ct', 5.29, 'Dates, cashews, coconut'],
['Blueberry breakfast bars', '🫐', '6 ct', 3.99, 'Oats, blueberries, rice syrup, sunflower oil'],
]},
{
category: 1603, brand: 'Sweet Hollow', pack: 'box', blurb: 'Made with cocoa from small growers.', facts: ['1 oz (28g)', 9, 16, 14, 2, 25], diets: ['vegetarian', 'fair_trade'], items: [
['Milk chocolate bar', '🍫', '3.5 oz', 2.79, 'Sugar, cocoa butter, milk, cocoa mass'],
['Milk chocolate truffles', '💝', '12 ct', 8.99, 'Sugar, cream, cocoa butter, milk, cocoa mass'],
['Milk chocolate cookies', '🍪', '7 oz', 3.79, 'Wheat flour, milk chocolate, butter, sugar'],
['Dark chocolate with orange', '🍊', '3.5 oz', 3.29, 'Cocoa mass, sugar, cocoa butter, orange peel'],
]},
{
category: 1603, brand: 'Sweet Hollow', pack: 'bag', blurb: 'For sharing, in theory.', facts: ['1 oz (28g)', 2, 24, 19, 1, 30], diets: ['gluten_free'], items: [
['Malted milk balls', '🟤', '7 oz', 3.29, 'Sugar, malted milk, cocoa butter, cocoa mass'],
['Milk caramels', '🍬', '8 oz', 3.49, 'Sugar, milk, butter, sea salt'],
['Gummy bears', '🧸', '8 oz', 2.49, 'Glucose syrup, sugar, gelatin, fruit juice'],
['Swirl lollipops', '🍭', '12 ct', 2.99, 'Sugar, glucose syrup, fruit juice'],
]},
];
