import { useMount } from '../../components/hooks/useMount';
import { getLacksPasses } from '../../membership/ppoPassesSelectors';
import { quietly } from '../../platform/quietly';
import { StartUpService } from '../../startup/StartUpService';
import { store } from '../../state/store';
import { getSession } from '../../user/authenticationSelectors';
import { getIsLeadGenPromoExperiment } from '../../user/userSelectors';
import { getNewOrderShopExpireDate, getNewOrderShouldGetFreeShop } from '../newOrderSelectors';
import { offerPasses } from '../workflows/offerPasses';

/** Customers of the lead-generation experiment hear of passes once the calling screen has gone. */
export function useOfferPassesWhenGone() {
  useMount(() => {
    const opened = store.getState();
    if (!getIsLeadGenPromoExperiment(opened)) return undefined;
    // A sign-out takes the screen away too.
    const isStillHere = () => getSession(store.getState()) === getSession(opened);

    return () =>
      quietly(async () => {
        if (isStillHere()) await StartUpService.showSoftPromptIfNeeded();
        if (!isStillHere()) return;
        const should_get_free_shop = getNewOrderShouldGetFreeShop(opened);
        if (should_get_free_shop || getLacksPasses(store.getState()))
          offerPasses({
            should_get_free_shop,
            shop_expire_date: getNewOrderShopExpireDate(opened),
          });
      });
  });
}
