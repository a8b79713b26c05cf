import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { Fault } from '../../../dev/backend/faults';
import { asCustomer, changeToStore, requestsTo } from '../../../test/asCustomer';
import { showScreen } from '../../../test/showScreen';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { queryBuilder } from '../../catalog/queryBuilder';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { queryClient } from '../../net/queryClient';
import { told } from '../../platform/stand-ins/told';
import { store } from '../../state/store';
import { addAnonymousUserSecret } from '../../user/userActions';
import { DietaryQuizCard } from '../DietaryQuizCard';
import { dietaryScreens } from '../routes';

const Nothing = () => null;
const shownRoute = () => navigatorRef.getCurrentRoute()!.name;
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await wait(1100);
}

describe('the survey', () => {
  async function openSurvey(isQuiz: boolean) {
    act(() => NavigationService.push('DietaryPreferencesScreen', { isQuiz }));
    await wait(100);
  }
  /** Eli is vegan, and follows a diet that is no longer offered. */
  async function begin(isQuiz: boolean, ...faults: Fault[]) {
    const world = await asCustomer('eli@example.com', { faults });
    await showScreens({ Account: () => Nothing, ...dietaryScreens });
    told.analytics = [];
    await openSurvey(isQuiz);
    return world;
  }

  test('a save sends what has no pill too, in the order chosen, and is tracked', async () => {
    await begin(false);
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
    for (const name of ['Organic', 'Vegan', 'Keto', 'Vegan', 'Save']) await press(name);
    expect(shownRoute()).toBe('Account');
    expect(tracked('Preferences Saved')).toMatchObject([
      {
        location: 'dietary_preferences',
        preferences_category: ['general_diet', 'food_label'],
        current_value: ['paleo', 'keto', 'vegan', 'organic'],
        value_count: 4,
      },
    ]);
  });

  test('a wrong pill that is taken back at once is not saved', async () => {
    await begin(false);
    for (const name of ['Keto', 'Keto']) fireEvent.press(screen.getByRole('button', { name }));
    await press('Save');
    expect(tracked('Preferences Saved')).toMatchObject([{ current_value: ['paleo', 'vegan'] }]);
  });

  test('what was chosen on another device meanwhile stays, though it arrives after the save is pressed', async () => {
    const world = await begin(false);
    await press('Close');
    const stored = () => world.customers[1005]!.survey!.selections.product.grocery;
    stored().food_label.push({ id: 'non_gmo' });
    world.faults.push({ match: 'PREFERENCES_SURVEY GET', delay_ms: 3000 });
    await openSurvey(false);
    await press('Organic');
    await press('Save');
    await wait(2000);
    expect(stored().food_label).toEqual([{ id: 'non_gmo' }, { id: 'organic' }]);
  });

  test('a save keeps what another device has chosen while the page was open', async () => {
    const world = await begin(false);
    const { grocery } = world.customers[1005]!.survey!.selections.product;
    grocery.general_diet = [{ id: 'dairy_free' }];
    for (const name of ['Organic', 'Save']) await press(name);
    expect(tracked('Preferences Saved')).toMatchObject([
      { current_value: ['dairy_free', 'organic'] },
    ]);
  });

  test('a save without an answer leads on once it is known to be made', async () => {
    await begin(false, { match: 'PREFERENCES_SURVEY PUT', drop: true, after: true });
    for (const name of ['Keto', 'Save']) await press(name);
    expect([shownRoute(), tracked('Preferences Saved').length]).toEqual(['Account', 1]);
  });

  test.each(['PREFERENCES_SURVEY', 'PREFERENCES_SURVEY_OPTIONS'] as const)(
    'nothing can be saved when %s cannot be read',
    async (match) => {
      await begin(true, { match, status: 500 });
      expect(screen.getByText('Our page is having trouble.')).toBeTruthy();
      expect(screen.queryByText('Save')).toBeNull();
    },
  );

  test('reads that fail later take away neither the page nor what has just been saved', async () => {
    const world = await begin(false);
    await press('Keto');
    world.faults.push(
      { match: 'PREFERENCES_SURVEY GET', status: 500, for_ms: 2000 },
      { match: 'PREFERENCES_SURVEY_OPTIONS', status: 500, times: 0 },
    );
    act(() => void queryClient.refetchQueries());
    await wait(100);
    await press('Save');
    await wait(3000);
    world.faults.push({ match: 'PREFERENCES_SURVEY GET', status: 500, for_ms: 2000 });
    await openSurvey(false);
    expect(screen.getByRole('button', { name: 'Keto' })).toBeSelected();
    await press('Organic');
    await press('Save');
    await wait(3000);
    expect(world.customers[1005]!.survey!.selections.product.grocery).toEqual({
      general_diet: [{ id: 'paleo' }, { id: 'vegan' }, { id: 'keto' }],
      food_label: [{ id: 'organic' }],
    });
  });

  test.each([
    { status: undefined, diets: ['paleo', 'vegan', 'keto'] },
    { status: 500, diets: ['paleo', 'vegan'] },
  ])(
    'reopened during a save, it starts from what that save leaves (failure: $status)',
    async ({ status, diets }) => {
      jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
      await begin(false, { match: 'PREFERENCES_SURVEY PUT', delay_ms: 5000, status });
      for (const name of ['Keto', 'Save', 'Close']) await press(name);
      await openSurvey(false);
      await wait(5000);
      for (const name of ['Organic', 'Save']) await press(name);
      expect(tracked('Preferences Saved').at(-1)).toMatchObject({
        current_value: [...diets, 'organic'],
      });
    },
  );

  test('a failed save gives the error page, and counts as a press all the same', async () => {
    await begin(true, { match: 'PREFERENCES_SURVEY PUT', status: 500 });
    await press('Keto');
    await press('Save');
    expect(screen.getByText('Couldn’t save your results.')).toBeTruthy();
    expect(tracked('Modal Button Clicked')).toMatchObject([
      { message_name: 'save', location: 'search' },
    ]);
    expect(tracked('Preferences Saved')).toEqual([]);
  });

  test('a save without a network ends', async () => {
    const world = await begin(false);
    await press('Keto');
    world.isDown = true;
    await press('Save');
    await wait(6000);
    expect(screen.getByText('Couldn’t save your results.')).toBeTruthy();
  });

  test('a save that fails below another screen can be tried again', async () => {
    jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
    await begin(false, { match: 'PREFERENCES_SURVEY PUT', delay_ms: 3000, status: 500 });
    for (const name of ['Keto', 'Save']) await press(name);
    expect(screen.getByRole('button', { name: 'Organic' })).toBeDisabled();
    act(() => NavigationService.push('Account'));
    await wait(3000);
    act(() => navigatorRef.goBack());
    await wait(1000);
    await press('Save');
    expect(tracked('Preferences Saved')).toHaveLength(1);
  });

  test.each([
    { status: undefined, alerts: [] },
    { status: 500, alerts: ['Couldn’t save your results.'] },
  ])(
    'a save that outlasts the screen opens nothing (failure: $status)',
    async ({ status, alerts }) => {
      const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP).mockClear();
      await begin(true, { match: 'PREFERENCES_SURVEY PUT', delay_ms: 3000, status });
      for (const name of ['Keto', 'Save', 'Close']) await press(name);
      await wait(3000);
      expect(shownRoute()).toBe('Account');
      expect(alert.mock.calls.map(([title]) => title)).toEqual(alerts);
    },
  );
});

describe('the card above a search', () => {
  async function showCard({
    who = 'dee',
    searchCount = 1,
    usedSearchBar = true,
    isGuest = false,
    isGrocery = true,
  }) {
    const world = await asCustomer(`${who}@example.com`);
    if (isGuest) store.dispatch(addAnonymousUserSecret('secret'));
    if (!isGrocery) await changeToStore(12);
    told.analytics = [];
    const query = queryBuilder().setTerm('milk').value(usedSearchBar);
    await showScreen(<DietaryQuizCard query={query} searchCount={searchCount} />);
    return world;
  }

  test.each([
    [{ searchCount: 0 }, false],
    [{ searchCount: 1 }, true],
    [{ searchCount: 2 }, false],
    [{ searchCount: 3 }, true],
    [{ searchCount: 4 }, false],
    [{ usedSearchBar: false }, false],
    [{ who: 'eli' }, false],
    [{ isGuest: true }, false],
    [{ isGrocery: false }, false],
  ])('with %j it shows: %s', async (search, isShown) => {
    await showCard(search);
    expect(!!screen.queryByText('Yes')).toBe(isShown);
  });

  test('it counts as viewed once, also when the thanks follow', async () => {
    await showCard({});
    await press('No');
    expect(tracked('Modal Message Viewed')).toMatchObject([{ message_name: 'dietary_banner' }]);
  });

  test.each([
    [[], 0],
    [['No'], 1],
    [['Don’t show me this again'], 1],
    [['No', 'Close'], 1],
  ])('leaving after %j sends %i declines', async (presses, count) => {
    const world = await showCard({});
    world.faults.push({ match: 'PREFERENCES_IGNORE_SURVEY', status: 500 }); // or its answer would hide the card
    for (const name of presses) await press(name);
    screen.unmount();
    await wait(100);
    expect(requestsTo(world, 'PREFERENCES_IGNORE_SURVEY')).toHaveLength(count);
  });
});
