import { act, renderHook } from '@testing-library/react-native';
import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import {
  useIgnorePreferencesSurveyMutation,
  useUpdatePreferencesSurveyMutation,
} from './preferencesSurveyMutations';
import { normalizeSurvey } from './PreferencesSurveyRecord';
import {
  addSelectedDiet,
  addSelectedFoodLabel,
  removeSelectedDiet,
  removeSelectedFoodLabel,
  selectionReducer,
} from './selectionReducer';
import { usePreferencesSurveyOptionsQuery } from './usePreferencesSurveyOptionsQuery';
import { usePreferencesSurveyQuery } from './usePreferencesSurveyQuery';

const NOTHING = { general_diet: [], food_label: [] };
const CHOICE = { general_diet: ['vegan', 'keto'], food_label: ['organic'] };

async function begin() {
  const world = await asCustomer('dee@example.com');
  const { result } = renderHook(
    () => ({
      survey: usePreferencesSurveyQuery().data,
      options: usePreferencesSurveyOptionsQuery().data,
      save: useUpdatePreferencesSurveyMutation().mutateAsync,
      decline: useIgnorePreferencesSurveyMutation().mutate,
    }),
    withProviders,
  );
  await wait(10);
  const dependents = [QUERIES.HOME_SHELVES, QUERIES.SEARCH].map((name) => [name, 'any']);
  for (const key of dependents) queryClient.setQueryData(key, []);
  const areStale = () => dependents.map((key) => queryClient.getQueryState(key)!.isInvalidated);
  return { world, result, areStale };
}

test('saved answers count at once, and make the home page and searches stale', async () => {
  const { world, result, areStale } = await begin();
  expect(result.current.options?.product.grocery.general_diet[0]?.name).toBe('Vegan');
  expect(result.current.survey).toMatchObject({ first_taken_at: null, selections: NOTHING });
  world.faults.push({ match: 'PREFERENCES_SURVEY GET', delay_ms: 5000 });
  await act(() => result.current.save(async () => CHOICE));
  await wait(10);
  expect(result.current.survey).toMatchObject({
    first_taken_at: expect.any(String),
    selections: CHOICE,
  });
  expect(areStale()).toEqual([true, true]);
});

test('a failed save reaches its caller, and a decline changes nothing but the survey', async () => {
  const { world, result, areStale } = await begin();
  world.faults.push({ match: 'PREFERENCES_SURVEY PUT', status: 500 });
  await act(() =>
    expect(result.current.save(async () => CHOICE)).rejects.toMatchObject({ status: 500 }),
  );
  act(() => result.current.decline());
  await wait(10);
  expect(result.current.survey).toMatchObject({
    ignored_at: expect.any(String),
    selections: NOTHING,
  });
  expect(areStale()).toEqual([false, false]);
});

test.each(['' as const, { selections: null }, { selections: { product: { grocery: {} } } }])(
  'the survey %j has no answers',
  (body) => expect(normalizeSurvey(body)).toEqual({ selections: NOTHING }),
);

test('what is removed and chosen again moves to the end of its own list', () => {
  const saved = { selectedDiets: ['vegan', 'keto'], selectedFoodLabels: ['organic'] };
  const presses = [
    removeSelectedDiet('vegan'),
    addSelectedDiet('vegan'),
    addSelectedFoodLabel('non_gmo'),
    removeSelectedFoodLabel('organic'),
  ];
  expect(presses.reduce(selectionReducer, saved)).toEqual({
    selectedDiets: ['keto', 'vegan'],
    selectedFoodLabels: ['non_gmo'],
  });
});
