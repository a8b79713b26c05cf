/*
 * Draws the banner that its caller has chosen, with margins that depend on the page and on what
 * follows. The `Unfolding` around it is there even without a banner, so one that comes later
 * appears inside a parent that is already mounted.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Unfolding } from '../../components/layout/Unfolding';
import { useIsInset } from '../../components/page/useIsInset';
import { cls } from '../../components/theme/classes';
import { getGlobalPromo } from '../../promotions/promotionsSelectors';
import { MembershipPromoHomeBanner } from './MembershipPromoHomeBanner';
import { PromoHomeBanner } from './PromoHomeBanner';
import type { useHomeBanner } from './useHomeBanner';

interface HomeBannerProps {
  banner: ReturnType<typeof useHomeBanner>;
  /** A hero's picture joins the banner without a gap, unless both are cards. */
  isAboveHero: boolean;
}

export function HomeBanner({ banner, isAboveHero }: HomeBannerProps) {
  // The membership banner needs no data, but the other one is drawn only when the store holds an
  // offer.
  const globalPromo = useSelector(getGlobalPromo);
  const isInset = useIsInset();
  return (
    <Unfolding>
      {banner && (
        <View style={[isInset && cls('mh3 mb3 br3 ovh'), !isAboveHero && cls('mb4')]}>
          {banner === 'MembershipPromo' ? (
            <MembershipPromoHomeBanner />
          ) : (
            globalPromo && <PromoHomeBanner globalPromo={globalPromo} />
          )}
        </View>
      )}
    </Unfolding>
  );
}
