import { View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import type { ProductAttribute } from '../../../products/ProductRecord';

/** A chip for each thing about the product that suits the customer's diet. */
export function ProductDetailsForYou(props: { dietaryPreferencesMatches: ProductAttribute[] }) {
  if (!props.dietaryPreferencesMatches.length) return null;
  return (
    <View style={[cls('flx-row flx-wrap'), { gap: 4 }]}>
      {props.dietaryPreferencesMatches.map(({ slug, tag }) => (
        <Text key={`attribute-${slug}`} style={cls('ph2 pv1 br1 ovh bg-PURPLE_LIGHT f_bt2 PURPLE')}>
          {tag}
        </Text>
      ))}
    </View>
  );
}
