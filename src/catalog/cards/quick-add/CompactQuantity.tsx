import { useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTrackProduct } from '../../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../../analytics/vocabulary';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { isAtLimit } from '../../../products/availability';
import { isVariationParent } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { openVariationPicker } from '../openFromCard';
import { useCardLine } from '../useCardLine';
import { labelOfOptions, labelOfPlus } from './plusLabels';
import { ClosedQuantity } from './QuantityText';
import { RemoveButton } from './RemoveButton';
import { shortUnitLabel } from './shortUnitLabel';
import { StepButton } from './StepButton';

interface CompactQuantityProps {
  product: ProductRecord;
  style?: StyleProp<ViewStyle>;
}

/** Minus, quantity and plus, always open; only the plus while the product is not in the cart. */
export function CompactQuantity({ product: given, style }: CompactQuantityProps) {
  const line = useCardLine(given);
  const { product, context } = line;
  const track = useTrackProduct();
  const plus = useRef<View>(null);
  const isInCart = product.quantity > 0;
  const shown = product.isCustomProduct ? product.quantity : product.normalizedQuantity;
  const unit = shortUnitLabel(product);
  const spoken = format(TEXT.PRODUCT_CARD_A11Y_QUANTITY, `${shown} ${unit}`.trim(), context);
  // A shirt kept as a favourite has neither colour nor size yet.
  const needsChoice = isVariationParent(product);
  const hasStepper = isInCart && !needsChoice;
  const pickVariation = useOneShot(() => openVariationPicker(product));
  const add = () => {
    track(PRODUCT_EVENTS.ADD);
    line.increment();
  };

  return (
    <View pointerEvents="box-none" style={[{ minWidth: 105 }, style]}>
      <View style={[cls('flx-row aic br5 bg-GREY_1'), PILL, !hasStepper && cls('asfe')]}>
        {hasStepper && <RemoveButton line={line} plus={plus} />}
        {hasStepper && (
          <Text accessibilityLabel={spoken} style={cls('flx-g-1 mh1 tc f_c2 GREY_9')}>
            {shown}
          </Text>
        )}
        <StepButton
          ref={plus}
          label={needsChoice ? labelOfOptions(product) : labelOfPlus(line)}
          icon="plus"
          isFilled={!hasStepper}
          disabled={!needsChoice && isAtLimit(product)}
          onPress={needsChoice ? pickVariation : add}
        >
          {needsChoice && isInCart ? <ClosedQuantity product={product} /> : undefined}
        </StepButton>
      </View>
      {isInCart && !!unit && (
        <Text aria-hidden style={cls('mt1 tc f_l GREY_6')}>
          {unit}
        </Text>
      )}
    </View>
  );
}
const PILL = { height: 36, padding: 2 };
