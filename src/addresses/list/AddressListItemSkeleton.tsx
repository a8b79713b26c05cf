import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { cls } from '../../components/theme/classes';

/** Holds the place of an address while the list loads. */
export const AddressListItemSkeleton = () => (
  <View style={cls('layer_1 br2 mb3 pa3')}>
    <View style={cls('flx-row jcsb')}>
      <View style={cls(isTablet ? 'wp40' : 'wp60')}>
        <Bar style={{ height: 16, marginVertical: 4 }} />
        <Bar style={{ height: 14, marginVertical: 4, width: '80%' }} />
      </View>
      <Bar style={{ width: 24, height: 24 }} />
    </View>
    <View style={[cls('flx-row mt3'), { gap: 24 }]}>
      <Bar style={{ width: 28, height: 16 }} />
      <Bar style={{ width: 40, height: 16 }} />
    </View>
  </View>
);
const Bar = ({ style }: { style: object }) => <SkeletonBlock style={[cls('br1'), style]} />;
