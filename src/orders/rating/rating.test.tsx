import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { World } from '../../../dev/backend/world';
import { requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { storeReview } from '../../platform/storeReview';
import { store } from '../../state/store';
import { fetchOrder } from '../ordersActions';
import { chooseWayOn } from './chooseWayOn';

const USUAL = {
  hasItemIssue: false,
  isPreferred: false,
  isFeatureOn: true,
  isMarketingOn: false,
  wasMarketingSeen: false,
};
test.each([
  [5, { isMarketingOn: true, isFeatureOn: false }, 'PreferredShopperMembership', false],
  [5, { isMarketingOn: true, wasMarketingSeen: true }, 'AddPreferredShopper', false],
  [5, { isMarketingOn: true, wasMarketingSeen: true, isFeatureOn: false }, 'Order', false],
  [5, { isMarketingOn: true, isPreferred: true }, 'Order', false],
  [4, { isMarketingOn: true }, 'Order', false],
  [3, { isPreferred: true }, 'Order', false],
  [2, {}, 'ShopperUnpaired', true],
  [2, { isPreferred: true }, 'ShopperUnpaired', true],
  [1, { isPreferred: true, hasItemIssue: true }, 'Order', true],
  [1, { isPreferred: true, isFeatureOn: false }, 'Order', false],
])('%d stars with %j lead to %s; the pairing ends: %s', (stars, others, screen, unpairs) => {
  expect(chooseWayOn({ ...USUAL, ...others, stars })).toEqual({ screen, unpairs });
});

let world: World;
const track = jest.spyOn(AnalyticsService, 'track');
const sent = () => requestsTo(world, 'ORDERS_POST_RATING_V2').map(({ body }) => body);
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
  await pass(2);
}
const stars = (count: number) => press(`Tap to rate your shopper ${count} out of 5 stars.`);
async function openRating(orderId: number) {
  act(() => void store.dispatch(fetchOrder(orderId)));
  await pass(1);
  act(() => NavigationService.push('OrderRating', { orderId }));
  await pass(1);
}

describe('the screen', () => {
  beforeEach(async () => {
    world = await openApp('ana@example.com');
    track.mockClear();
  });

  test('sends the reasons in view, in the order pressed, and can try again', async () => {
    Object.assign(world.orders[100208]!.shopper_rating, { comments: null });
    await openRating(100208);
    await press('Tap to rate your Larko experience 2 out of 5 stars.');
    await press('Submit');
    expect(sent()).toEqual([]);

    await press('Add custom feedback');
    fireEvent.changeText(screen.getByLabelText('Custom feedback input'), '  ');
    await press('Save');
    screen.getByRole('button', { name: 'Add custom feedback' });
    await stars(5);
    await press('Good communicator');
    await stars(3);
    for (const chip of ['Other', 'Item issue', 'Late delivery', 'Item issue']) await press(chip);
    await stars(5);
    screen.getByRole('button', { name: 'Good communicator', selected: true });
    await stars(3);
    world.faults.push({ match: 'ORDERS_POST_RATING_V2', status: 500 });
    await press('Submit');
    act(() => void store.dispatch(fetchOrder(100208)));
    await pass(1);
    screen.getByText('Something went wrong. Please refresh.'); // also once the order has been read
    await press('Submit');

    expect(sent()[1]).toEqual({
      order_id: 100208,
      shopper_rating: 3,
      larko_rating: 2,
      comments: '',
      tags: [
        { id: 'other', display_text: 'Other', type: 'shopper' },
        { id: 'late_delivery', display_text: 'Late delivery', type: 'shopper' },
      ],
    });
    expect(track.mock.calls.filter(([name]) => name === 'Order Rated')).toMatchObject([
      [
        'Order Rated',
        { tags: ['other', 'late_delivery'], add_custom_feedback: false, shopper_rating: 3 },
      ],
    ]);
    expect(getCurrentRouteName()).toBe('Order');
  });

  test('a rating whose answer is lost counts, since the server takes no second one', async () => {
    const review = jest.spyOn(storeReview, 'isAvailable'); // asked after five stars
    await openRating(100208);
    await stars(5);
    world.faults.push({ match: 'ORDERS_POST_RATING_V2', after: true, work_ms: 9000 });
    await press('Submit');
    await stars(1); // too late
    screen.getByRole('button', { name: /^Rated 5 / });
    await pass(9);
    expect([getCurrentRouteName(), sent().length]).toEqual(['PreferredShopperMembership', 1]);
    expect(review).toHaveBeenCalledTimes(1);
  });

  /** Some servers keep the stars apart from the rest of the rating. */
  function rateElsewhere(isApart = false) {
    const order = world.orders[100208]!;
    Object.assign(order.shopper_rating, { rating: isApart ? null : 2, rateable: false });
    if (isApart) order.rating = { rating: 2 };
  }
  const RATED = 'You have already rated this order.';

  test.each([false, true])(
    'whoever has rated the order on another device is told so, and shown those stars; apart: %s',
    async (isApart) => {
      const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
      alert.mockClear();
      await openRating(100208);
      await stars(5);
      rateElsewhere(isApart);
      await press('Submit');
      expect(alert.mock.calls.map(([title]) => title)).toEqual([RATED]);
      screen.getByRole('img', { name: /Rated 2 out of 5/ });
      await press('back');
      expect(getCurrentRouteName()).toBe('Home');
      expect(track.mock.calls.filter(([name]) => name === 'Order Rated')).toEqual([]);
    },
  );

  test.each([
    ['Receipt', 'OrderSimpleReceipt', [RATED]],
    ['Back', 'Home', []],
  ])('whoever has gone on by "%s" by then stays there', async (way, route, titles) => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
    alert.mockClear();
    await openRating(100208);
    await stars(5);
    rateElsewhere();
    world.faults.push({ match: 'ORDERS_POST_RATING_V2', delay_ms: 3000 });
    await press('Submit');
    await press(way);
    await pass(2);
    expect(getCurrentRouteName()).toBe(route);
    expect(alert.mock.calls.map(([title]) => title)).toEqual(titles);
  });

  test('a pairing ends however long its look-up takes, and the way back leads past the spent form', async () => {
    world.orders[100207]!.shopper_rating = { ...world.orders[100208]!.shopper_rating };
    world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITE', for_ms: 6000, status: 500 });
    act(() => NavigationService.push('ShopperOrderTip', { orderId: 100207 }));
    await openRating(100207);
    await stars(1);
    await press('Submit');
    screen.getByText(/Omar Haddad will not be your shopper again/);
    await press('Back');
    expect(getCurrentRouteName()).toBe('Home');
    await pass(10);
    const { pairings } = world.customers[1001]!;
    expect(pairings!.find(({ shopper_id }) => shopper_id === 33)!.state).toBe('removed');
  });

  test('one star for an item ends the pairing, and says once where to report it', async () => {
    world.orders[100207]!.shopper_rating = { ...world.orders[100208]!.shopper_rating };
    for (const [orderId, endsOn] of [
      [100207, 'FeedbackEducationActionSheet'],
      [100208, 'Order'],
    ] as const) {
      await openRating(orderId);
      await stars(1);
      await press('Item issue');
      await press('Submit');
      expect(getCurrentRouteName()).toBe(endsOn);
      act(() => NavigationService.popToTop());
    }
    expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITES_REMOVE')).toHaveLength(1);
    expect(track).toHaveBeenCalledWith('Modal Message Viewed', {
      content: 'item_issue_edu',
      message_name: 'item_issue_edu',
      source: 'larko',
      location: 'home',
    });
  });

  test('a slow answer does not fetch back a customer who has left', async () => {
    await openRating(100208);
    await stars(4);
    world.faults.push({ match: 'ORDERS_POST_RATING_V2', delay_ms: 3000 });
    await press('Submit');
    await press('Back');
    expect(world.orders[100208]!.shopper_rating.rating).toBe(4);
    expect(getCurrentRouteName()).toBe('Home');
  });
});
