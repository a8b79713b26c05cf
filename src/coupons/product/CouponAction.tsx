import { type ComponentProps, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useProduct } from '../../cart/useProduct';
import { useChosenVariation } from '../../catalog/useChosenVariation';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { useMount } from '../../components/hooks/useMount';
import { isAtLimit } from '../../products/availability';
import type { ProductRecord } from '../../products/ProductRecord';
import { getCurrentContext } from '../../shopping/contextSelectors';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { CouponProgress } from '../CouponProgress';
import type { CouponRecord } from '../CouponRecord';
import { useCouponShortfall } from '../useCouponShortfall';

interface CouponActionProps {
  coupon: CouponRecord;
  product: ProductRecord;
  onClip: () => void;
  /** A pill that was pressed has done its work and takes the focus with it. */
  onPillGone: () => void;
}

/** What is to do next about a coupon: clip it, add what it still needs, or see how far it is. */
export function CouponAction({ coupon, product, onClip, onPillGone }: CouponActionProps) {
  const { applied_product_quantity: needed, active, isCompleted } = coupon;
  const context = useSelector(getCurrentContext);
  const { chosen, isChoiceMissing, askForChoice } = useChosenVariation(product);
  const { incrementProduct } = useProduct(chosen);
  const { missing, markAsAdded } = useCouponShortfall(coupon, chosen.quantity);

  if (!coupon.isClipped)
    return (
      <Pill text={TEXT.CLIP} type={BUTTON_VARIANTS.COUPON} onPress={onClip} onGone={onPillGone} />
    );

  if (coupon.showProgressBar && !isCompleted) {
    if (missing < 1) return null;
    const add = () => {
      markAsAdded();
      incrementProduct({ quantity: missing })?.catch(NOOP);
    };
    return (
      <Pill
        text={format(TEXT.ADD_COUPON_TO_CONTEXT, missing, context)}
        type={BUTTON_VARIANTS.COUPON_SECONDARY}
        disabled={chosen.outOfStock || isAtLimit(chosen)}
        onPress={isChoiceMissing ? askForChoice : add}
        onGone={onPillGone}
      />
    );
  }
  return needed > 1 ? (
    <CouponProgress applied_product_quantity={needed} progress={active} isCompleted={isCompleted} />
  ) : null;
}

type PillProps = ComponentProps<typeof PillButton> & { onPress: () => void; onGone: () => void };

function Pill({ onPress, onGone, ...props }: PillProps) {
  const isInUse = useRef(false);
  useMount(() => () => {
    if (isInUse.current) onGone();
  });
  return (
    <PillButton
      {...props}
      onBlur={() => (isInUse.current = false)}
      onPress={() => {
        isInUse.current = true;
        onPress();
      }}
    />
  );
}
