/*
 * Turns the aisles into the products of the shop: every item takes the brand, category, blurb and
 * other shared fields of its aisle and adds its own name, size and price. The aisles are laid end
 * to end, and a product's id is FIRST_AISLE_ID plus its place in that row. The id then decides
 * more than identity: the spread of the nutrition facts, the sale price and the healthy mark are
 * all worked out from it, without any randomness. So a new item in the middle of an aisle, or a
 * new order of the aisles, changes these for whatever comes after it.
 */
import type { Id } from '../../records/people';
import type { KeptProduct } from '../../shop/goods';
import type { Aisle } from './aisles/Aisle';
import { DAIRY } from './aisles/DAIRY';
import { DRINKS } from './aisles/DRINKS';
import { FRESH } from './aisles/FRESH';
import { FROZEN } from './aisles/FROZEN';
import { HOME } from './aisles/HOME';
import { PANTRY } from './aisles/PANTRY';
import { attributesOf, type Facts, labelled } from './nutrition';

/**
 * Index 0, the Honeycrisp apples, gets this very number. With the aisles as they stand the ids run
 * on without a gap to 10454, so a product numbered elsewhere has to keep out of that range.
 */
export const FIRST_AISLE_ID = 10201;

/** Up to a fifth more or less of everything, and the same in every world. */
function varied([serving, ...amounts]: Facts, id: Id) {
  // The remainder is 0 to 10, so the factor lies between 0.8 and 1.2. The multiplier depends on
  // the place in the list, so that fat and sugars, say, need not move together: id 10270 gives fat
  // 30810 % 11 = 10, a factor of 1.2, but sugars 71890 % 11 = 5, a factor of 1.
  const vary = (amount: number, at: number) => amount * (0.8 + ((id * (at * 2 + 3)) % 11) / 25);
  // The order of these names has to match the order of the amounts in Facts, as nothing but
  // position ties them together. An amount that is absent counts as 0.
  const [fat = 0, carbohydrate = 0, sugars = 0, protein = 0, sodium = 0] = amounts.map(vary);
  // Sugars are part of the carbohydrate, yet the two vary apart, so the smaller figure is taken to
  // keep a label from showing more sugars than carbohydrate.
  const facts: Facts = [
    serving,
    fat,
    carbohydrate,
    Math.min(sugars, carbohydrate),
    protein,
    sodium,
  ];
  return facts;
}

/** About a fifth off, ending in 9. */
const reduced = (price: number) => (Math.round(price * 8) * 10 - 1) / 100;

/**
 * Merges one item with its aisle. An id ending in 4 puts the product on sale, and one ending in 0
 * or 5 marks it as a healthy choice if it is food.
 */
function product(aisle: Aisle, item: Aisle['items'][number], id: Id): KeptProduct {
  const [name, motif, size, price, contents] = item;
  // Without contents this stays undefined, so that no lone full stop turns up as the list of
  // ingredients.
  const ingredients = contents && `${contents}.`;
  const label = aisle.facts && labelled(name, ingredients ?? '', varied(aisle.facts, id));
  // Either facts or diets will do: loose fruit has no label but does have diets, while frozen
  // meals have facts and no diets. Beer and household goods have neither, and so can't become a
  // healthy choice.
  const isFood = Boolean(aisle.facts ?? aisle.diets);
  // The description is HTML, hence the escaped ampersand there and the plain one in name. The
  // replacement reaches the first ampersand of a name, which is enough as long as no name holds
  // two.
  return {
    id,
    name,
    brand_name: aisle.brand,
    size,
    price,
    sale_price: id % 10 === 4 ? reduced(price) : undefined,
    unit_weight: size === 'per lb' ? 0.5 : undefined,
    category_id: aisle.category,
    description: `<p><b>${name.replace('&', '&amp;')}</b> by ${aisle.brand}. ${aisle.blurb}</p>`,
    ingredients,
    nutritional_details: label && { products: [label] },
    attributes: attributesOf(...(aisle.diets ?? [])),
    is_healthy_choice: isFood && id % 5 === 0,
    look: { motif, pack: aisle.pack },
    more_pictures: 1,
  };
}

/** The bulk of the range, numbered in the order of the aisles. */
export const aisleProducts = () =>
  [FRESH, DAIRY, PANTRY, DRINKS, FROZEN, HOME]
    .flat()
    .flatMap((aisle) => aisle.items.map((item) => ({ aisle, item })))
    .map(({ aisle, item }, index) => product(aisle, item, FIRST_AISLE_ID + index));
