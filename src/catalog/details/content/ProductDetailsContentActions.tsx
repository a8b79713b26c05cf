import { View } from 'react-native';
import { MessageBox } from '../../../components/feedback/MessageBox';
import { cls } from '../../../components/theme/classes';
import { hasWeightDescription, isByWeight } from '../../../products/productKinds';
import { weightDescription } from '../../../products/productLabels';
import type { ProductRecord } from '../../../products/ProductRecord';
import { AddInstructionsButton } from '../../cards/instructions/AddInstructionsButton';
import { ProductInstructions } from '../../cards/instructions/ProductInstructions';
import { Quantity } from '../../quantity/Quantity';
import { useChosenVariation } from '../../useChosenVariation';

/** Adding, and the note for the shopper. Both act on the chosen variation, and ask for one while it is missing. */
export function ProductDetailsContentActions({ product }: { product: ProductRecord }) {
  const { chosen, isChoiceMissing, askForChoice } = useChosenVariation(product);
  return (
    <View style={[cls('gutter'), { gap: 16 }]}>
      {/* The beacon of a sponsored product went out when the page opened. */}
      <Quantity
        product={chosen}
        disabled={isChoiceMissing}
        onPressDisabled={askForChoice}
        disableCriteo
        style={cls('asc wp100')}
      />
      {isByWeight(product) && hasWeightDescription(product) && (
        <MessageBox text={weightDescription(product)} />
      )}
      {isChoiceMissing ? (
        <AddInstructionsButton product={chosen} size="large" onPress={askForChoice} />
      ) : (
        <ProductInstructions
          product={chosen}
          condensed
          showEditButton
          addInstructionsButtonSize="large"
        />
      )}
    </View>
  );
}
