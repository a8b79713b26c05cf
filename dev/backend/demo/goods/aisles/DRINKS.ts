/*
 * Lists the drinks, from water to sparkling wine, in three sorts that differ by which optional
 * fields are filled in. Water, soda and juice have facts and get a nutrition label. Coffee and tea
 * have diets and ingredients but no facts, so they go without a label and still count as food.
 * Beer, wine and cider have none of these and are not treated as food. The ids follow from the
 * order, 10374 to 10406.
 */
import type { Aisle } from './Aisle';

/**
 * Amber ale has the id 10395, which divides by 5, but is no healthy choice, because its aisle has
 * neither facts nor diets; adding either would turn that around. Green tea, 10390, does get the
 * mark through its diets. Black cherry soda, 10379, shows why sugars are capped: both figures
 * start at 36, the carbohydrate comes to 36 × 1.12 = 40.32 and the sugars to 36 × 1.16 = 41.76, so
 * 40.32 is used for both. The categories 1801 to 1803 lie under 18, where demoCategories asks for
 * terms.
 */
export const DRINKS: Aisle[] = [
{
category: 1701, brand: 'Clear Creek', pack: 'bottle', blurb: 'From a spring in the limestone hills.', facts: ['12 fl oz (355ml)', 0, 0, 0, 0, 10], diets: ['vegan', 'keto'], items: [
['Spring water', '💧', '1.5 L', 1.19, 'Spring water'],
['Lemon seltzer', '🍋', '1 L', 1.49, 'Carbonated water, lemon oil'],
['Cucumber seltzer', '🥒', '1 L', 1.49, 'Carbonated water, cucumber extract'],
]},
{
category: 1701, brand: 'Clear Creek', pack: 'can', blurb: 'Sweetened with cane sugar. Serve ice cold.', facts: ['1 can', 0, 36, 36, 0, 35], diets: ['vegan', 'gluten_free'], items: [
['Craft cola', '🥤', '6 × 12 fl oz', 5.49, 'Carbonated water, cane sugar, kola nut'],
['Orange soda', '🍊', '6 × 12 fl oz', 4.99, 'Carbonated water, cane sugar, orange juice'],
['Black cherry soda', '🍒', '6 × 12 fl oz', 4.99, 'Carbonated water, cane sugar, cherry juice'],
]},
{
category: 1702, brand: 'Sunny Acres', pack: 'carton', blurb: 'Never from concentrate.', facts: ['1 cup (240ml)', 0, 27, 23, 1, 10], diets: ['vegan', 'non_gmo'], items: [
['Orange juice', '🍊', '52 fl oz', 4.49, 'Orange juice'],
['Apple juice', '🍎', '64 fl oz', 3.49, 'Apple juice, vitamin C'],
['Grape juice', '🍇', '64 fl oz', 4.79, 'Concord grape juice'],
['Pineapple juice', '🍍', '32 fl oz', 3.29, 'Pineapple juice'],
['Lemonade', '🍋', '52 fl oz', 2.79, 'Water, lemon juice, cane sugar'],
['Carrot juice', '🥕', '32 fl oz', 4.29, 'Carrot juice, lemon juice'],
]},
{
category: 1703, brand: 'Hill Roast', pack: 'bag', blurb: 'Roasted in Austin every week.', diets: ['vegan', 'fair_trade'], items: [
['Espresso coffee beans', '🫘', '12 oz', 11.99, 'Arabica coffee'],
['Dark roast coffee', '🌙', '12 oz', 9.99, 'Arabica coffee'],
['Breakfast blend coffee', '🌞', '12 oz', 8.99, 'Arabica coffee'],
['Decaf coffee', '😴', '12 oz', 10.49, 'Decaffeinated arabica coffee'],
]},
{
category: 1703, brand: 'Hill Roast', pack: 'box', blurb: 'Whole leaves and flowers. Steep for four minutes.', diets: ['vegan', 'organic'], items: [
['Green tea', '🍵', '20 bags', 3.79, 'Green tea'],
['Chamomile tea', '🌼', '20 bags', 3.49, 'Chamomile flowers'],
['Peppermint tea', '🌿', '20 bags', 3.49, 'Peppermint leaves'],
]},
{
category: 1801, brand: 'Copper Kettle', pack: 'can', blurb: 'Brewed and canned in East Austin.', items: [
['India pale ale', '🌲', '6 × 12 fl oz', 11.49],
['Wheat beer', '🌾', '6 × 12 fl oz', 9.99],
['Amber ale', '🍂', '6 × 12 fl oz', 10.49],
['Oatmeal stout', '🌙', '4 × 16 fl oz', 12.99],
['Pilsner', '🍻', '12 × 12 fl oz', 16.99],
]},
{
category: 1802, brand: 'Red Vine', pack: 'wine', blurb: 'From old vines on the High Plains.', items: [
['Cabernet Sauvignon', '🍇', '750 ml', 16.99],
['Pinot Noir', '🍒', '750 ml', 18.99],
['Chardonnay', '🍐', '750 ml', 12.99],
['Sauvignon Blanc', '🍋', '750 ml', 11.99],
['Dry rosé', '🌹', '750 ml', 12.49],
]},
{
category: 1803, brand: 'Copper Kettle', pack: 'wine', blurb: 'Serve it well chilled.', items: [
['Dry apple cider', '🍏', '750 ml', 8.99],
['Pear cider', '🍐', '750 ml', 9.49],
['Sparkling brut', '🥂', '750 ml', 17.99],
['Sparkling rosé', '🌸', '750 ml', 15.99],
]},
];
