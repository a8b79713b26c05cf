import { View } from 'react-native';
import { ProductPicture } from '../../catalog/ProductPicture';
import { ProductPrice } from '../../catalog/ProductPrice';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';

export const SelectedBackupOption = ({ backup }: { backup: ProductRecord }) => (
  <View style={cls('flx-row aic')}>
    <ProductPicture url={backup.image.url} style={PICTURE} />
    <View accessible style={cls('flx-i')}>
      <ProductPrice product={backup} size={sizeLabel(backup).replace('per ', '/ ')} />
      <Text style={cls('f_b2 GREY_9')}>{backup.name}</Text>
    </View>
  </View>
);

const PICTURE = { width: 48, height: 48, marginRight: 12 };
