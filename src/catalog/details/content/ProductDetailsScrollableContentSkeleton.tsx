import { View } from 'react-native';
import { PrimaryButtonSkeleton } from '../../../components/buttons/PrimaryButtonSkeleton';
import { SkeletonBlock } from '../../../components/feedback/SkeletonBlock';
import { COLUMN } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import { ContentList } from './ContentList';
import { ShelvesSkeleton } from './ProductDetailShelves';

export const ProductDetailsScrollableContentSkeleton = () => (
  <View aria-hidden testID="product-details-skeleton" style={cls('flx-i')}>
    <ContentList
      rows={{
        DETAILS_CONTENT: <CardSkeleton />,
        PDP_SHELVES: <ShelvesSkeleton />,
        DISCLAIMER_FOOTER: (
          <View style={[cls('gutter'), COLUMN]}>
            <SkeletonBlock height={100} />
          </View>
        ),
      }}
    />
  </View>
);

const CardSkeleton = () => (
  <View style={[cls('gutter'), COLUMN, { gap: 16 }]}>
    <View style={cls('flx-row jcsb')}>
      <SkeletonBlock style={[BAR, cls(isTablet ? 'wp40' : 'wp60')]} />
      <SkeletonBlock style={[BAR, cls('w4')]} />
    </View>
    <View style={cls('flx-row aife')}>
      <SkeletonBlock style={[BAR, cls(isTablet ? 'wp10 mr2' : 'wp20 mr2')]} />
      <SkeletonBlock height={25} style={cls(isTablet ? 'wp10' : 'wp15')} />
    </View>
    <View style={cls('aic')}>
      <PrimaryButtonSkeleton />
      <SkeletonBlock style={[BAR, cls(isTablet ? 'wp25 mt3' : 'wp50 mt3')]} />
    </View>
  </View>
);
const BAR = cls('h4');
