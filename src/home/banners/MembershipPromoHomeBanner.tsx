/*
 * Shows the membership's title over a pattern, as one large button that leads to buying the plan.
 */
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { CoverImage } from '../../components/pictures/CoverImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import pattern from '../../images/membership-promo-banner-pattern.png';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { BANNER } from './BANNER';

/**
 * The first two set up the purchase screen; the text names the way on for a guest, who has to
 * register before getting there.
 */
const BUY_THE_PLAN = {
  initialState: 'Buy',
  shouldDefaultUnlimitedPlan: true,
  gatedSuccessButtonText: TEXT.VIEW_PPO_ACTION_SHEET_CARD_DECK_TITLE_UNLIMITED,
} as const;

/**
 * Defined outside the component, so `useOneShot` is given the same function at each render.
 */
const buy = () => NavigationService.gatedNavigate('PpoPacksActionSheetOrModal', BUY_THE_PLAN);

export const MembershipPromoHomeBanner = () => (
  <Touchable
    aria-label={TEXT.MEMBERSHIP_PROMO_TITLE}
    onPress={useOneShot(buy)}
    style={[BANNER, cls('bg-PURPLE')]}
  >
    <CoverImage source={pattern} style={cls('absolute-fill wp100 hp100')} />
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      style={cls(isTablet ? 'f_ft1 WHITE' : 'f_ft2 WHITE')}
    >
      {TEXT.MEMBERSHIP_PROMO_TITLE}
    </Text>
  </Touchable>
);
