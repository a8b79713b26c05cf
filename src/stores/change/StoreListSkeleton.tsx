import { Fragment } from 'react';
import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { cls } from '../../components/theme/classes';
import { LOGO, ROW } from './DeliveryListCard';
import { PICKUP_LOGO, PICKUP_ROW } from './PickupListCard';
import { showsDescriptions } from './showsDescriptions';

const CARDS = [1, 2, 3, 4];
const Bar = ({ width, height = 16 }: { width: number; height?: number }) => (
  <SkeletonBlock width={width} height={height} style={cls('br1 mv1 max-wp100')} />
);

/** Holds the place of the delivery stores while they load. */
export const DeliveryListSkeleton = () => (
  <>
    {CARDS.map((card) => (
      <View key={card} style={[cls('flx-row aic gutter-h pv3'), ROW]}>
        <SkeletonBlock style={LOGO} />
        <View style={cls('flx-i ph3')}>
          <Bar width={140} />
          {showsDescriptions() && <Bar width={200} />}
        </View>
        <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_3" />
      </View>
    ))}
  </>
);

/** Where the places to pick up from will stand. */
export const PickupListSkeleton = () => (
  <>
    <View style={cls('gutter-h pt3')}>
      <Bar width={220} />
    </View>
    {CARDS.map((card) => (
      <Fragment key={card}>
        {card > 1 && <VerticalDividerLine />}
        <View style={[cls('flx-row aic jcsb gutter-h'), PICKUP_ROW]}>
          <View>
            <Bar width={160} />
            <Bar width={100} />
            <Bar width={80} />
          </View>
          <View style={cls('aic')}>
            <SkeletonBlock style={PICKUP_LOGO} />
            <Bar width={48} height={12} />
          </View>
        </View>
      </Fragment>
    ))}
  </>
);
