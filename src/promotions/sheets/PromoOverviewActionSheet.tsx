import { TEXT } from '../../text/TEXT';
import { InfoActionSheetOrModal } from './InfoActionSheetOrModal';

export const PromoOverviewActionSheet = () => (
  <InfoActionSheetOrModal
    smallTitle={TEXT.PROMO_OVERVIEW_SMALL_TEXT}
    largeTitle={TEXT.PROMO_OVERVIEW_LARGE_TEXT}
    bodyText={TEXT.PROMO_OVERVIEW_BODY_TEXT}
  />
);
