import { useGetLoyaltyProgramsQuery } from '../../../src/loyalty/useGetLoyaltyProgramsQuery';
import { usePreferredShoppersQuery } from '../../../src/preferences/preferredShopperQueries';
import { usePreferencesSurveyQuery } from '../../../src/preferences/usePreferencesSurveyQuery';
import type { Area } from '../Area';
import { wish } from '../ledger';
import { canPress, goHome, open, press, type, wait } from '../phone/finger';
import { tell } from '../story';

/** How somebody eats, who shops for them, and the cards of shops. */
export const preferences: Area = {
  gestures: {
    async changeDiet(chance) {
      const diet = chance.pick(['Vegan', 'Vegetarian', 'Keto', 'Organic']);
      await goHome();
      open('DietaryPreferencesScreen', { isQuiz: false });
      if (!(await press(diet, 5000)) || !(await press('Save', 1000))) return;
      tell(`Dietary preferences: ${diet}`);
      await wait(chance.pick([100, 3000]));
    },
    async removeShopper() {
      await goHome();
      open('PreferredShoppers');
      if (!(await press('Remove', 5000))) return;
      await wait(300);
      if (await press('Remove', 1000)) tell('Removes a preferred shopper');
    },
    async changeRewardsCard(chance) {
      const programId = chance.pick([81, 82, 84]);
      await goHome();
      open('Account', { screen: 'LoyaltyProgramForm', params: { programId } });
      await wait(300);
      if (canPress('Remove') && chance() < 0.4) {
        tell(`Leaves rewards program ${programId}`);
        wish(`rewards card ${programId}`, '');
        await press('Remove');
      } else {
        const number = String(4_400_000_000 + chance.below(1000));
        if (!(await type('Card number', number, 1000))) return;
        if (!(await press('Save', 1000))) return;
        tell(`Card ${number} for rewards program ${programId}`);
        wish(`rewards card ${programId}`, number);
      }
      await wait(chance.pick([100, 3000]));
    },
  },
  useShown: () => {
    const { general_diet = [], food_label = [] } =
      usePreferencesSurveyQuery().data?.selections ?? {};
    const shoppers = usePreferredShoppersQuery().data?.pages.flatMap(({ favorites }) => favorites);
    const programs = useGetLoyaltyProgramsQuery().data ?? [];
    return {
      diet: [...general_diet, ...food_label].sort().join(', '),
      'preferred shoppers': (shoppers ?? []).map(({ id }) => id).join(', '),
      ...Object.fromEntries(
        programs.map(({ id, identifier }) => [`rewards card ${id}`, identifier ?? '']),
      ),
    };
  },
};
