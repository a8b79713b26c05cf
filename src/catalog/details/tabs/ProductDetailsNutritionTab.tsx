import { View } from 'react-native';
import { Tab, type TabProps } from '../../../components/tabs/Tab';
import { Heading } from '../../../components/text/Heading';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { isVarietyPack } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { NutritionLabel } from './NutritionLabel';

interface NutritionTabProps extends Pick<TabProps, 'title' | 'isActiveTab'> {
  product: ProductRecord;
  isOnlyTab: boolean;
}

/** Ingredients and label of the product, or of each product in a variety pack. */
export function ProductDetailsNutritionTab({
  product,
  title,
  isOnlyTab,
  isActiveTab,
}: NutritionTabProps) {
  const isPack = isVarietyPack(product);
  return (
    <Tab title={title} isTabStop={!isOnlyTab} style={cls('gutter-h gutter-t')}>
      {product.nutrition.map((entry, index) => {
        const ingredients = isPack
          ? entry.ingredients || product.ingredients
          : product.ingredients || entry.ingredients;
        return (
          <View key={index} style={[cls(isPack ? 'mb4' : 'mb3'), { gap: 12 }]}>
            {isPack && !!entry.name && <Heading level={2}>{entry.name}</Heading>}
            {!!ingredients && (
              <View>
                <Text role="heading" aria-level={isPack ? 3 : 2} style={cls('mb1 f_c1 GREY_9')}>
                  {TEXT.VIEW_PRODUCT_DETAIL_INGREDIENTS}
                </Text>
                <Text style={cls('f_b2 GREY_9')}>{ingredients}</Text>
              </View>
            )}
            {isActiveTab && entry.nutritionLabels.length > 0 && (
              <NutritionLabel products={entry.nutritionLabels} />
            )}
          </View>
        );
      })}
    </Tab>
  );
}
