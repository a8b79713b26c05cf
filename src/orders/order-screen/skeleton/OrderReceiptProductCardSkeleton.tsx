import { View } from 'react-native';
import { SkeletonBlock } from '../../../components/feedback/SkeletonBlock';
import { cls } from '../../../components/theme/classes';

export const OrderReceiptProductCardSkeleton = () => (
  <View style={cls('flx-row pv3')}>
    <SkeletonBlock width="15%" height="auto" style={cls('mr3')} />
    <ReceiptProductDetailsSkeleton />
    <ReceiptProductPriceInfoSkeleton />
  </View>
);

const ReceiptProductDetailsSkeleton = () => (
  <View style={cls('flx-i')}>
    <SkeletonBlock width="80%" height={20} />
    <View style={cls('flx-row aife mv2')}>
      <SkeletonBlock width={48} height={20} style={cls('mr2')} />
      <SkeletonBlock width={64} />
    </View>
    <SkeletonBlock width={88} height={20} />
  </View>
);

const ReceiptProductPriceInfoSkeleton = () => (
  <View style={cls('aife')}>
    <SkeletonBlock width={50} height={25} />
    <SkeletonBlock width={28} style={cls('mv2')} />
    <SkeletonBlock width={16} />
  </View>
);
