import { useGetLoyaltyProgramsQuery } from '../../../src/loyalty/useGetLoyaltyProgramsQuery';
import { getPastOrders } from '../../../src/orders/ordersSelectors';
import { usePreferredShoppersQuery } from '../../../src/preferences/preferredShopperQueries';
import { usePreferencesSurveyQuery } from '../../../src/preferences/usePreferencesSurveyQuery';
import type { Area } from '../Area';
import { wish } from '../ledger';
import { open, press, state, type, wait } from '../phone/finger';

/** How somebody eats, who shops for them, and the rewards cards of shops. */
export const preferences: Area = {
  gestures: {
    async changeDiet(chance) {
      await open('DietaryPreferencesScreen', { isQuiz: false });
      if (await press(chance.pick(['Vegan', 'Vegetarian', 'Keto', 'Organic']))) await press('Save');
    },
    async addShopper(chance) {
      const order = chance.pick(getPastOrders(state()).filter(({ driver }) => driver?.id));
      if (!order) return;
      await open('AddPreferredShopper', { order });
      await press('Add shopper');
    },
    async removeShopper() {
      await open('PreferredShoppers');
      if (!(await press('Remove'))) return;
      await wait(500); // the question comes
      await press('Remove');
    },
    async changeRewardsCard(chance) {
      const programId = chance.pick([81, 82, 84]);
      await open('Account', { screen: 'LoyaltyProgramForm', params: { programId } });
      const number = String(4_400_000_000 + chance.below(1000));
      if (!(await type('Card number', number))) return;
      if (chance() < 0.4 && (await press('Remove', 0))) wish(`rewards card ${programId}`, '');
      else if (await press('Save')) wish(`rewards card ${programId}`, number);
    },
  },
  useShown: () => {
    const survey = usePreferencesSurveyQuery().data?.selections;
    const shoppers = usePreferredShoppersQuery().data?.pages.flatMap(({ favorites }) => favorites);
    const programs = useGetLoyaltyProgramsQuery().data ?? [];
    return {
      diet: [...(survey?.general_diet ?? []), ...(survey?.food_label ?? [])].sort().join(', '),
      'preferred shoppers': (shoppers ?? []).map(({ id }) => id).join(', '),
      ...Object.fromEntries(
        programs.map(({ id, identifier }) => [`rewards card ${id}`, identifier ?? '']),
      ),
    };
  },
};
