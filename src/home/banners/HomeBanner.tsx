import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Unfolding } from '../../components/layout/Unfolding';
import { cls } from '../../components/theme/classes';
import { getGlobalPromo } from '../../promotions/promotionsSelectors';
import { MembershipPromoHomeBanner } from './MembershipPromoHomeBanner';
import { PromoHomeBanner } from './PromoHomeBanner';
import type { useHomeBanner } from './useHomeBanner';

interface HomeBannerProps {
  banner: ReturnType<typeof useHomeBanner>;
  /** A hero's picture joins the banner without a gap. */
  isAboveHero: boolean;
}

export function HomeBanner({ banner, isAboveHero }: HomeBannerProps) {
  const globalPromo = useSelector(getGlobalPromo);
  return (
    <Unfolding>
      {banner && (
        <View style={!isAboveHero && cls('mb4')}>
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
