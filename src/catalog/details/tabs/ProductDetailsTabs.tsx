import { Tabs } from '../../../components/tabs/Tabs';
import { cls } from '../../../components/theme/classes';
import {
  hasIngredients,
  hasNutritionLabels,
  hasProductWarnings,
} from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { ProductDetailsDescriptionTab } from './ProductDetailsDescriptionTab';
import { ProductDetailsNutritionTab } from './ProductDetailsNutritionTab';

/** "Details" and "Nutrition", each where there is something to say. */
export function ProductDetailsTabs({ product }: { product: ProductRecord }) {
  const hasDetails = !!product.description || hasProductWarnings(product);
  const hasNutrition = hasIngredients(product) || hasNutritionLabels(product);
  return (
    <Tabs style={cls('mt2')}>
      {hasDetails && (
        <ProductDetailsDescriptionTab
          title={TEXT.VIEW_PRODUCT_DETAIL_TAB_DETAILS}
          product={product}
          isOnlyTab={!hasNutrition}
        />
      )}
      {hasNutrition && (
        <ProductDetailsNutritionTab
          title={TEXT.VIEW_PRODUCT_DETAIL_TAB_NUTRITION}
          product={product}
          isOnlyTab={!hasDetails}
        />
      )}
    </Tabs>
  );
}
