import { use, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CriteoService } from '../../../analytics/CriteoService';
import { useTrackProduct } from '../../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../../analytics/vocabulary';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { cls } from '../../../components/theme/classes';
import { applyOpacity, COLORS } from '../../../components/theme/colors';
import { isAtLimit } from '../../../products/availability';
import type { ProductRecord } from '../../../products/ProductRecord';
import { openVariationPicker } from '../openFromCard';
import { labelOfOptions, labelOfPlus } from './plusLabels';
import { ProductContext } from './ProductContext';
import { ClosedQuantity, OpenQuantity } from './QuantityText';
import { RemoveButton } from './RemoveButton';
import { StepButton } from './StepButton';
import { useExpanded } from './useExpanded';

interface QuickAddProps {
  /** With its quantity in the cart. */
  product: ProductRecord;
  /** Of a box that takes no presses; the pill lies at its right end. */
  style?: StyleProp<ViewStyle>;
  onExpandedStateChanged?: (isExpanded: boolean) => void;
  /** Before each add. */
  onIncrement?: () => void;
}

/** A plus that opens into minus, quantity and plus for as long as it is used. It needs a `ProductContext`. */
export function QuickAdd({ product, style, onExpandedStateChanged, onIncrement }: QuickAddProps) {
  const line = { ...use(ProductContext), product };
  const track = useTrackProduct();
  const plus = useRef<View>(null);
  const isInCart = product.quantity > 0;
  const [isExpanded, expand] = useExpanded(isInCart, onExpandedStateChanged);
  const showsQuantity = isInCart && !isExpanded;

  const pickVariation = useOneShot(() => openVariationPicker(product));
  const add = () => {
    track(PRODUCT_EVENTS.ADD);
    onIncrement?.();
    line.increment();
    expand();
    const beacon = product.beacons?.onClickBeacon;
    if (beacon && !isInCart) CriteoService.sendBeacon(beacon);
  };
  const press = showsQuantity ? expand : add;

  return (
    <View pointerEvents="box-none" style={[cls('flx-row jcfe'), style]}>
      <View style={[cls('flx-row aic br5'), PILL, cls(isExpanded ? 'bg-GREY_1' : 'bg-WHITE')]}>
        {isExpanded && <RemoveButton line={line} plus={plus} onRemoved={expand} />}
        {isExpanded && <OpenQuantity product={product} />}
        <StepButton
          ref={plus}
          label={showsQuantity || product.parent ? labelOfOptions(product) : labelOfPlus(line)}
          icon="plus"
          isFilled={!isExpanded}
          disabled={isExpanded && isAtLimit(product)}
          onPress={product.parent ? pickVariation : press}
        >
          {showsQuantity ? <ClosedQuantity product={product} /> : undefined}
        </StepButton>
      </View>
    </View>
  );
}

const PILL = {
  flexShrink: 1,
  height: 36,
  padding: 2,
  boxShadow: `0 1px 4px ${applyOpacity(COLORS.BLACK, 22)}`,
};
