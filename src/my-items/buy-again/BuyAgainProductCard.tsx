import Animated from 'react-native-reanimated';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import { onDoubleTap } from '../../components/accessibility/onDoubleTap';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { IconButton } from '../../components/buttons/IconButton';
import { PillButton } from '../../components/buttons/PillButton';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

export interface Purchase {
  product: ProductRecord;
  isHidden: boolean;
}
interface BuyAgainProductCardProps extends Purchase {
  isEditing: boolean;
  /** Gives what removes the product, or brings it back. */
  onPressBuilder: (purchase: Purchase) => () => void;
}

export function BuyAgainProductCard({
  product,
  isHidden,
  isEditing,
  onPressBuilder,
}: BuyAgainProductCardProps) {
  const move = onPressBuilder({ product, isHidden });
  const Button = isHidden ? BuyAgainProductUndoRemoveButton : RemoveButton;
  const action = isHidden ? TEXT.BUY_AGAIN_UNDO_A11Y_ACTION : TEXT.BUY_AGAIN_REMOVE_A11Y_ACTION;
  return (
    <HorizontalProductCard
      product={product}
      shouldShowNotes={false}
      {...((isHidden || isEditing) && {
        isEditing: true,
        CardButtonComponent: <Button name={product.name} onPress={move} />,
        customA11yOptions: onlyAction(action, move),
      })}
    />
  );
}

const onlyAction = (label: string, run: () => void) => ({
  accessibilityRole: 'adjustable' as const,
  ...onDoubleTap(run, label),
});

interface ButtonProps {
  name: string;
  onPress: () => void;
}
const BuyAgainProductUndoRemoveButton = ({ name, onPress }: ButtonProps) => (
  <PillButton
    text={TEXT.BUY_AGAIN_UNDO}
    accessibilityLabel={format(TEXT.BUY_AGAIN_UNDO_A11Y_LABEL, name)}
    type={BUTTON_VARIANTS.SECONDARY}
    onPress={onPress}
  />
);

const RemoveButton = ({ name, onPress }: ButtonProps) => (
  <Animated.View style={FADE_IN}>
    <IconButton
      accessibilityLabel={format(TEXT.BUY_AGAIN_REMOVE_A11Y_LABEL, name)}
      iconName={ICONS.MINUS}
      iconColor="WHITE"
      size={16}
      onPress={onPress}
      style={[cls('aic jcc br5 bg-RED'), { width: 32, height: 32 }]}
    />
  </Animated.View>
);
// A browser's change of layout fades whole rows only.
const FADE_IN = { animationName: { from: { opacity: 0 } }, animationDuration: 150 };
