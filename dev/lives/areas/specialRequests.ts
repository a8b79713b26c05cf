import type { InfiniteData } from '@tanstack/react-query';
import type { SpecialRequestsPage } from '../../../src/my-items/SpecialRequestRecord';
import { useSpecialRequests } from '../../../src/my-items/useSpecialRequests';
import { QUERIES } from '../../../src/net/QUERIES';
import { queryClient } from '../../../src/net/queryClient';
import type { Area } from '../Area';
import type { Chance } from '../chance';
import { account } from '../elsewhere';
import { want, wish } from '../ledger';
import { open, press, type } from '../phone/finger';

const FIELD = 'Describe the item you want to request';
/** As far as they are loaded. */
const knownRequests = () =>
  queryClient
    .getQueryData<InfiniteData<SpecialRequestsPage>>([QUERIES.SPECIAL_REQUESTS])
    ?.pages.flatMap(({ results }) => results) ?? [];
const describeWish = (chance: Chance) =>
  `${chance.pick(['Fresh figs', 'Blue candles', 'A trout', 'Quinces'])}, ${chance.below(100)}`;

export const specialRequests: Area = {
  gestures: {
    async newRequest(chance) {
      await open('SpecialRequest');
      await type(FIELD, describeWish(chance));
      const button = chance.pick(['Save', 'Add to cart']);
      if (!(await press(button))) return;
      want('SPECIAL_REQUESTS POST');
      if (button === 'Add to cart') want('CART_ADD POST');
    },
    async changeRequest(chance) {
      const specialRequestId = chance.pick(knownRequests().slice(0, 3))?.id;
      if (!specialRequestId) return;
      await open('SpecialRequest', { specialRequestId });
      // Deleted just now: the form is that of a new request.
      if (!knownRequests().some(({ id }) => id === specialRequestId)) return;
      if (chance() < 0.3) return press('Delete request');
      const text = describeWish(chance);
      await type(FIELD, text);
      if (!(await press('Save'))) return;
      if (account()?.special_requests?.[specialRequestId])
        wish(`special request ${specialRequestId}`, text);
      else want('SPECIAL_REQUESTS POST'); // the list still shows it, and its text is saved anew
      want('CART_ADD POST'); // its line in the cart is known by its text
      want('CART_SUBTRACT DELETE');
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
