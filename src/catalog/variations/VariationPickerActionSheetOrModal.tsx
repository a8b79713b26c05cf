/*
 * Lets the customer choose a variation and add it to the cart without leaving the list. The
 * route's product goes through useProductHere to fit the current store, then into useVariations,
 * whose result is shared through VariationsContext. The pickers change that selection, and the
 * price and quantity below follow it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { View } from 'react-native';
import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { useIsWide } from '../../components/layout/useIsWide';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import type { SheetRoutes } from '../../navigation/routes';
import { Platform } from '../../platform/Platform';
import type { ProductRecord } from '../../products/ProductRecord';
import { Quantity } from '../quantity/Quantity';
import { useChosenVariation } from '../useChosenVariation';
import { useProductHere } from '../useProductHere';
import { ProductDetailsPriceAndSize } from './ProductDetailsPriceAndSize';
import { useVariations } from './useVariations';
import { VariationPicker } from './VariationPicker';
import { VariationsContext } from './VariationsContext';
import { getTitleText } from './variationTexts';

/**
 * Fetched once for the module: a component type made anew in each render would make React mount
 * the sheet's content again.
 */
const [Wrapper, displayName] = getWrapperComponent('VariationPickerActionSheet');

/** What the plus of a product with variations opens. It stays open after an add, for another size. */
export function VariationPickerActionSheetOrModal() {
  const { params } = useRoute<RouteProp<SheetRoutes, 'VariationPickerActionSheetOrModal'>>();
  // Undefined while the record for another store is still loading; the price and the quantity wait
  // for it.
  const product = useProductHere(params?.product);
  const variations = useVariations(product);
  const isWide = useIsWide();
  return (
    <VariationsContext value={variations}>
      <Wrapper
        allowEscape
        useKeyboardAwareScrollView
        minDistance={Platform(0, 50)}
        // As high as its content: any lower card would hide the button.
        cardStyle={isWide && cls('max-wp50')}
      >
        <Heading level={2} style={cls('gutter-h mb3 f_t2 GREY_9')}>
          {getTitleText(variations.dimensions)}
        </Heading>
        <VariationPicker isFromVariationActionSheet />
        {product && <PriceAndQuantity product={product} />}
      </Wrapper>
    </VariationsContext>
  );
}
VariationPickerActionSheetOrModal.displayName = displayName;

/**
 * A component of its own because it reads VariationsContext, which the sheet provides: read in the
 * sheet itself, the context would not hold these variations.
 */
function PriceAndQuantity({ product }: { product: ProductRecord }) {
  const { variantId } = use(VariationsContext);
  // Until every dimension has a value, the Quantity is disabled and a press asks for the first
  // missing one instead of adding.
  const { chosen, isChoiceMissing, askForChoice } = useChosenVariation(product);
  return (
    <View style={cls('gutter-h gutter-b')}>
      <ProductDetailsPriceAndSize product={chosen} style={cls('aic mb3')} />
      <ProductAnalytics source={PRODUCT_SOURCES.SEARCH} product={chosen}>
        <Quantity
          product={chosen}
          disabled={isChoiceMissing}
          onPressDisabled={askForChoice}
          // The sponsor pays for the product that was advertised, not for its siblings.
          disableCriteo={variantId !== product.id}
        />
      </ProductAnalytics>
    </View>
  );
}
