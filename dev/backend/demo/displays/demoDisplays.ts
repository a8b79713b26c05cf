import type { Displays, KeptShelf } from '../../shop/displays';
import {
  brandItems,
  type Catalogue,
  categoryItems,
  coupons,
  featured,
  given,
  heroCategories,
  heroImage,
  heroProducts,
  ownOffers,
  products,
} from './shelfMakers';

const [GREEN_MARKET, NIGHT_PANTRY] = [1, 5];
const [PRODUCE, DAIRY, BAKERY, PANTRY] = [11, 12, 13, 15];
const [SUMMER, TACOS, PASTA, MORNINGS, FARM, COOL_DOWN, GRILL, CLEANING] = [
  4201, 4202, 4203, 4204, 4205, 4206, 4207, 4208,
];
const BRANDS = [4101, 4102, 4103, 4104, 4105, 4106];

const popular = (goods: Catalogue) =>
  given(
    'popular categories',
    'Popular categories',
    categoryItems(goods, [11, 12, 13, 14, 15, 16, 17, 19, 20]),
  );
const buyAgain = () => products('buy again', 'Buy again', { bought: true });
const deals = () => products('on sale', 'Deals', { deals: 'all' });
const produce = () =>
  products('category', 'Produce', { category_id: PRODUCE }, { category_id: PRODUCE });
const recommended = () =>
  products(
    'recommendations',
    'Recommended for you',
    { category_id: PANTRY },
    { recommender_type: 'home_page' },
  );
const dairyDeals = () =>
  products(
    'category_savings',
    'Dairy',
    { category_id: DAIRY, deals: 'all' },
    { category_id: DAIRY },
  );

const greenMarketHome = (goods: Catalogue): KeptShelf[] => [
  heroImage('Summer', SUMMER, 'Summer is served', {
    design_type: 'home_page',
    link_type: 'landing_page',
    link_text: 'Shop summer',
    landing_page_slug: 'summer',
    landing_page_type: 'seasonal',
  }),
  popular(goods),
  buyAgain(),
  ownOffers('Offers for you', 'carousel'),
  {
    type: 'small promotions',
    name: 'This week',
    holds: 'product offers',
    items: featured(goods, 'small', [CLEANING, COOL_DOWN]),
  },
  deals(),
  products('new_deals_this_week', 'New deals this week', { deals: 'new' }),
  given('large promotions', 'What’s for dinner?', featured(goods, 'large', [TACOS, PASTA, GRILL])),
  produce(),
  recommended(),
  coupons('Coupons'),
  given('brands', 'Brands we love', brandItems(goods, BRANDS), {
    background_color: '#FBF5EA',
    show_labels: true,
  }),
  given('jumbo_promos', 'In the spotlight', featured(goods, 'wide', [COOL_DOWN])),
  heroCategories(goods, FARM, [1101, 1102, 1103, 1202, 1203, 1301]),
  heroProducts(goods, MORNINGS),
  products('discovery products', 'Something new to try', { category_id: BAKERY }),
  // The app must bear a kind that it does not know, and a shelf without items.
  given('video', 'From our kitchen', [{ id: 1, title: 'Three salads in ten minutes' }]),
  given('product', 'Coming soon', []),
];

const summerPage = (goods: Catalogue): KeptShelf[] => [
  heroImage('Summer', SUMMER, 'Long days, easy meals', { design_type: 'landing_page' }),
  products('product', 'Summer favorites', { collection_id: SUMMER }),
  heroCategories(goods, COOL_DOWN, [1901, 1701, 1702, 110104, 110102, 110103]),
  given('large promotions', 'Eat outside', featured(goods, 'large', [TACOS, FARM, SUMMER])),
  heroProducts(goods, GRILL),
  given('brands', 'Summer brands', brandItems(goods, [4106, 4103, 4102, 4101]), {
    show_labels: false,
  }),
  given('jumbo_promos', 'More for summer', featured(goods, 'wide', [MORNINGS, PASTA])),
  popular(goods),
];

export const demoDisplays = (goods: Catalogue): Displays => ({
  usual_front: {
    home: [popular(goods), buyAgain(), deals(), produce(), recommended()],
    deals: [dairyDeals()],
  },
  store_fronts: {
    [GREEN_MARKET]: {
      home: greenMarketHome(goods),
      deals: [
        dairyDeals(),
        products('buy_again_savings', 'Your usuals', { bought: true }),
        coupons('Coupons'),
        ownOffers('Your offers', 'stack'),
      ],
    },
    [NIGHT_PANTRY]: { home: [popular(goods), buyAgain(), produce(), recommended()], deals: [] },
  },
  landing_pages: {
    summer: { slug: 'summer', type: 'seasonal', title: 'Summer', shelves: summerPage(goods) },
  },
  banners: { [GREEN_MARKET]: 'Storm delays today' },
});
