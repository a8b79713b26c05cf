import { View } from 'react-native';
import { PrimaryButtonSkeleton } from '../../../components/buttons/PrimaryButtonSkeleton';
import { SkeletonBlock } from '../../../components/feedback/SkeletonBlock';
import { VerticalDividerLine } from '../../../components/layout/VerticalDividerLine';
import { cls } from '../../../components/theme/classes';
import { ReferralShareSkeleton } from '../../../membership/ReferralShareSkeleton';

export const OrderReceiptPaymentSummarySkeleton = () => (
  <View>
    <View style={cls('flx-row aic pv3')}>
      <SkeletonBlock width={50} height={35} style={cls('mr3')} />
      <SkeletonBlock width={140} height={24} />
    </View>
    <VerticalDividerLine style={cls('mb2')} />
    {[1, 2, 3, 4].map((row) => (
      <SummaryRow key={row} />
    ))}
    <VerticalDividerLine style={cls('mv2')} />
    <SummaryRow />
    {/* It brings gutters of its own. */}
    <View style={{ marginHorizontal: -16 }}>
      <ReferralShareSkeleton />
    </View>
    <View style={cls('aic mv4')}>
      <PrimaryButtonSkeleton />
    </View>
  </View>
);

const SummaryRow = () => (
  <View style={cls('flx-row jcsb pv1')}>
    <SkeletonBlock width={120} height={35} />
    <SkeletonBlock width={80} height={35} />
  </View>
);
