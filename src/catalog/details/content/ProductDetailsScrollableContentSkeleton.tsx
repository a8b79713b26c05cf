import { View } from 'react-native';
import { PrimaryButtonSkeleton } from '../../../components/buttons/PrimaryButtonSkeleton';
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
            <View style={[BAR, { height: 100 }]} />
          </View>
        ),
      }}
    />
  </View>
);

const CardSkeleton = () => (
  <View style={[cls('gutter'), COLUMN, { gap: 16 }]}>
    <View style={cls('flx-row jcsb')}>
      <View style={[BAR, cls(isTablet ? 'wp40' : 'wp60')]} />
      <View style={[BAR, cls('w4')]} />
    </View>
    <View style={cls('flx-row aife')}>
      <View style={[BAR, cls(isTablet ? 'wp10 mr2' : 'wp20 mr2')]} />
      <View style={[BAR, cls(isTablet ? 'wp10' : 'wp15'), { height: 25 }]} />
    </View>
    <View style={cls('aic')}>
      <PrimaryButtonSkeleton />
      <View style={[BAR, cls(isTablet ? 'wp25 mt3' : 'wp50 mt3')]} />
    </View>
  </View>
);
const BAR = cls('h4 br2 bg-SKELETON_FILL');
