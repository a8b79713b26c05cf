/*
 * Lists the milks, plant drinks, cheeses and yogurts, grouped so that whatever an aisle states
 * once holds for all its items. Six aisles share the category 1201, since they differ in brand,
 * blurb, typical label or diets; a category may be spread over as many aisles as that takes. Each
 * aisle here has facts and each item has ingredients, so all of these products end up with a
 * nutrition label. They come second in aisleProducts, right after FRESH, and take the ids 10270 to
 * 10313 from their order here.
 */
import type { Aisle } from './Aisle';

/**
 * Facts are the serving, then fat, carbohydrate, sugars, protein and sodium. The first milk, id
 * 10270, starts from 4, 13, 12 and 8: its fat becomes 4 × 1.2 = 4.8, its carbohydrate 13 × 0.88 =
 * 11.44, and its sugars 12 × 1 = 12, which is then held down to 11.44. Its id divides by 5, so it
 * is a healthy choice too. The strawberry milk, 10274, is on sale: 3.49 × 8 rounds to 28, which
 * gives 2.79. Diets go to every item of an aisle, so a drink with honey fits under vegetarian but
 * not under vegan.
 */
export const DAIRY: Aisle[] = [
{
category: 1201, brand: 'Blue Barn', pack: 'carton', blurb: 'From family farms in the Hill Country.', facts: ['1 cup (240ml)', 4, 13, 12, 8, 115], diets: ['vegetarian', 'gluten_free'], items: [
['2% reduced fat milk', '🥛', '1 gal', 3.39, 'Reduced fat milk, vitamins A and D3'],
['1% low fat milk', '🐄', '1 gal', 3.29, 'Low fat milk, vitamins A and D3'],
['Skim milk', '💧', '1 gal', 3.19, 'Nonfat milk, vitamins A and D3'],
['Chocolate milk', '🍫', '64 fl oz', 3.49, 'Low fat milk, sugar, cocoa'],
['Strawberry milk', '🍓', '64 fl oz', 3.49, 'Low fat milk, sugar, strawberry juice'],
['Lactose-free milk', '🌼', '64 fl oz', 4.29, 'Milk, lactase, vitamin D3'],
['Cultured buttermilk', '🥞', '32 fl oz', 2.29, 'Cultured low fat milk, salt'],
]},
{
category: 1201, brand: 'Clover Hill', pack: 'bottle', blurb: 'From herds that are out on grass most of the year.', facts: ['1 cup (240ml)', 8, 12, 11, 8, 110], diets: ['vegetarian', 'organic'], items: [
['Grass-fed milk', '🍀', '64 fl oz', 5.49, 'Organic milk, vitamin D3'],
['Cream-top milk', '🥛', '32 fl oz', 3.99, 'Organic milk'],
['Jersey milk', '🐮', '64 fl oz', 5.99, 'Organic milk from Jersey cows'],
['High-protein milk', '💪', '52 fl oz', 4.99, 'Organic ultra-filtered milk, lactase'],
['Kefir cultured milk', '🫐', '32 fl oz', 4.49, 'Organic milk, blueberries, kefir cultures'],
['Honey vanilla milk', '🍯', '32 fl oz', 3.79, 'Organic milk, honey, vanilla'],
]},
{
category: 1201, brand: 'Meadow', pack: 'carton', blurb: 'Made from plants. Shake well.', facts: ['1 cup (240ml)', 4, 9, 6, 3, 110], diets: ['vegan', 'dairy_free'], items: [
['Soy milk', '🌱', '64 fl oz', 3.49, 'Water, soybeans, calcium carbonate, sea salt'],
['Vanilla soy milk', '🌼', '64 fl oz', 3.59, 'Water, soybeans, cane sugar, vanilla'],
['Rice milk', '🍚', '32 fl oz', 2.79, 'Water, brown rice, safflower oil, sea salt'],
['Coconut milk drink', '🥥', '64 fl oz', 3.99, 'Water, coconut cream, calcium carbonate'],
['Hemp milk', '🌿', '32 fl oz', 4.49, 'Water, hemp seeds, sea salt'],
['Flax milk', '🌾', '48 fl oz', 4.29, 'Water, flaxseed oil, pea protein'],
]},
{
category: 1201, brand: 'Nutwood', pack: 'carton', blurb: 'Nuts, water and very little else.', facts: ['1 cup (240ml)', 4, 3, 1, 2, 140], diets: ['vegan', 'dairy_free', 'keto'], items: [
['Almond milk', '🌰', '64 fl oz', 3.69, 'Water, almonds, calcium carbonate, sea salt'],
['Vanilla almond milk', '🌼', '64 fl oz', 3.69, 'Water, almonds, vanilla, sea salt'],
['Cashew milk', '🥜', '48 fl oz', 4.49, 'Water, cashews, sea salt'],
['Hazelnut milk', '🐿️', '32 fl oz', 4.99, 'Water, hazelnuts, sea salt'],
['Macadamia milk', '🌺', '32 fl oz', 4.79, 'Water, macadamias, sea salt'],
]},
{
category: 1201, brand: 'Hill Roast', pack: 'bottle', blurb: 'Brewed cold. Pour it over ice.', facts: ['1 bottle', 4, 24, 22, 7, 120], diets: ['vegetarian', 'fair_trade'], items: [
['Coffee milk', '☕', '14 fl oz', 2.79, 'Milk, coffee, cane sugar'],
['Matcha milk', '🍵', '14 fl oz', 2.99, 'Milk, cane sugar, matcha'],
['Spiced chai milk', '🫖', '14 fl oz', 2.99, 'Milk, black tea, honey, cardamom, ginger'],
]},
{
category: 1201, brand: 'Sunrise', pack: 'bottle', blurb: 'Just the size for a lunch box.', facts: ['1 bottle', 3, 22, 20, 8, 130], diets: ['vegetarian'], items: [
['Banana milk', '🍌', '8 fl oz', 1.49, 'Low fat milk, banana purée, sugar'],
['Mango milk', '🥭', '8 fl oz', 1.49, 'Low fat milk, mango purée, sugar'],
]},
{
category: 1202, brand: 'Clover Hill', pack: 'tray', blurb: 'Made in small vats, and ripened in our own cellar.', facts: ['1 oz (28g)', 8, 1, 0, 6, 190], diets: ['keto', 'gluten_free'], items: [
['Sheep’s milk feta', '🐑', '7 oz', 5.99, 'Sheep’s milk, salt, cultures, rennet'],
['Buffalo milk mozzarella', '🐃', '7 oz', 6.99, 'Water buffalo milk, salt, rennet'],
['Raw milk gouda', '🧀', '8 oz', 7.49, 'Raw milk, salt, cultures, rennet'],
['Fresh chèvre', '🐐', '4 oz', 4.29, 'Goat’s milk, salt, cultures'],
['Swiss slices', '🏔️', '8 oz', 4.49, 'Part-skim milk, cultures, salt, enzymes'],
['Pepper jack', '🌶️', '8 oz', 3.99, 'Milk, jalapeños, cultures, salt, enzymes'],
['Grated parmesan', '🍝', '5 oz', 4.99, 'Part-skim milk, cultures, salt, enzymes'],
]},
{
category: 1203, brand: 'Blue Barn', pack: 'tub', blurb: 'Cultured slowly, without thickeners.', facts: ['3/4 cup (170g)', 6, 16, 14, 7, 95], diets: ['vegetarian', 'gluten_free'], items: [
['Strawberry yogurt', '🍓', '32 oz', 3.99, 'Cultured milk, strawberries, cane sugar'],
['Peach yogurt', '🍑', '32 oz', 3.99, 'Cultured milk, peaches, cane sugar'],
['Blueberry skyr', '🫐', '24 oz', 5.29, 'Cultured skim milk, blueberries, cane sugar'],
['Sheep’s milk yogurt', '🐑', '16 oz', 5.79, 'Cultured sheep’s milk'],
['Sour cream', '🌮', '16 oz', 2.29, 'Cultured cream'],
['Cottage cheese', '🥣', '16 oz', 2.99, 'Cultured skim milk, cream, salt'],
]},
{
category: 1203, brand: 'Meadow', pack: 'tub', blurb: 'Thick and creamy, without the cow.', facts: ['3/4 cup (170g)', 8, 14, 8, 2, 40], diets: ['vegan', 'dairy_free'], items: [
['Coconut milk yogurt', '🥥', '16 oz', 5.49, 'Coconut cream, water, tapioca, cultures'],
['Vanilla soy yogurt', '🌼', '24 oz', 4.99, 'Water, soybeans, cane sugar, vanilla, cultures'],
]},
];
