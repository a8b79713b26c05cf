import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import { CARD } from './CARD';
import { useTeaserPictureSize } from './ProductTeaser';

const FIVE = [1, 2, 3, 4, 5];

/** Holds the place of the orders until the first ones are known. */
export const OrdersSkeleton = () => (
  <PageScrollView aria-busy>
    <SkeletonBlock width={160} height={31} style={cls('mh3 mt3')} />
    {FIVE.map((card) => (
      <OrderListItemSkeleton key={card} />
    ))}
  </PageScrollView>
);

function OrderListItemSkeleton() {
  const size = useTeaserPictureSize();
  return (
    <View testID="orderListItemSkeleton" style={CARD.frame}>
      <View style={[CARD.left, cls('bg-WHITE')]}>
        <SkeletonBlock width={CARD.logoSize} height={CARD.logoSize} style={cls('br4')} />
        <SkeletonBlock width={56} height={36} style={cls('mt2')} />
        <SkeletonBlock width={56} height={36} style={cls('mt2')} />
      </View>
      <View style={CARD.right}>
        <SkeletonBlock width="80%" height={20} />
        <SkeletonBlock width="50%" style={cls('mt2')} />
        <View style={cls('flx-row mt2')}>
          {FIVE.map((tile) => (
            <View key={tile} style={cls('wp20')}>
              <SkeletonBlock width={size} height={size} />
            </View>
          ))}
        </View>
        <SkeletonBlock width="100%" height={40} style={cls('mt3')} />
      </View>
    </View>
  );
}
