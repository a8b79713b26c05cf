import { View } from 'react-native';
import { PrimaryButtonSkeleton } from '../../../components/buttons/PrimaryButtonSkeleton';
import { SkeletonBlock } from '../../../components/feedback/SkeletonBlock';
import { Icon } from '../../../components/icons/Icon';
import { VerticalDividerLine } from '../../../components/layout/VerticalDividerLine';
import { cls } from '../../../components/theme/classes';

export const OrderReceiptHeaderSkeleton = () => (
  <View>
    <SkeletonBlock width="60%" height={32} />
    <SkeletonBlock width="50%" height={20} style={cls('mt2')} />
    <View style={cls('flx-row aic mt3')}>
      <SkeletonBlock width={60} height={60} style={cls('br4 mr3')} />
      <SkeletonBlock width="70%" height={44} />
    </View>
    <View style={cls('flx-row mv3')}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Icon key={star} name="star_filled" size={18} color="SKELETON_FILL" style={cls('mr1')} />
      ))}
    </View>
    <VerticalDividerLine />
    <View style={cls('flx-row jcsb mv3')}>
      <SkeletonBlock width="40%" height={24} />
      <SkeletonBlock width="25%" height={24} />
    </View>
    <View style={cls('aic')}>
      <PrimaryButtonSkeleton />
    </View>
  </View>
);
