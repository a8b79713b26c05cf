import { useSpecialRequests } from '../../../src/my-items/useSpecialRequests';
import { getUserId } from '../../../src/user/userSelectors';
import type { Area } from '../Area';
import { theWorld, want, wish } from '../ledger';
import { goHome, open, press, state, type, wait } from '../phone/finger';
import { tell } from '../story';

const FIELD = 'Describe the item you want to request';
const WISHES = ['Fresh figs', 'Blue candles', 'A trout', 'Quinces'];

export const specialRequests: Area = {
  gestures: {
    async newRequest(chance) {
      const text = `${chance.pick(WISHES)}, ${chance.below(100)}`;
      await goHome();
      open('SpecialRequest');
      await type(FIELD, text);
      const button = chance.pick(['Save', 'Add to cart']);
      if (!(await press(button, 1000))) return;
      tell(`Special request "${text}": ${button}`);
      want('SPECIAL_REQUESTS POST');
      if (button === 'Add to cart') want('CART_ADD POST');
      await wait(chance.pick([100, 3000]));
    },
    async changeRequest(chance) {
      const saved = theWorld().customers[getUserId(state())!]?.special_requests ?? {};
      const ids = Object.keys(saved).slice(-3);
      if (!ids.length) return;
      const id = Number(chance.pick(ids));
      await goHome();
      open('SpecialRequest', { specialRequestId: id });
      if (chance() < 0.3) {
        if (!(await press('Delete request', 1000))) return;
        tell(`Deletes special request ${id}`);
      } else {
        const text = `${chance.pick(WISHES)}, ${chance.below(100)}`;
        await type(FIELD, text);
        if (!(await press('Save', 1000))) return;
        tell(`Changes special request ${id} to "${text}"`);
        wish(`special request ${id}`, text);
        want('CART_ADD POST'); // a line in the cart is known by its text
        want('CART_SUBTRACT DELETE');
      }
      await wait(chance.pick([1200, 3000]));
    },
  },
  useShown: () => {
    const { results = [] } = useSpecialRequests();
    return {
      'special requests': results.map(({ id }) => id).join(', '),
      ...Object.fromEntries(
        results.map(({ id, description }) => [`special request ${id}`, description]),
      ),
    };
  },
};
