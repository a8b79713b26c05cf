import { type ComponentProps, useRef } from 'react';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { useMount } from '../../components/hooks/useMount';
import type { ProductRecord } from '../../products/ProductRecord';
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
  const { missing, button } = useCouponShortfall(coupon, product);

  if (!coupon.isClipped)
    return (
      <Pill text={TEXT.CLIP} type={BUTTON_VARIANTS.COUPON} onPress={onClip} onGone={onPillGone} />
    );

  if (coupon.showProgressBar && !isCompleted)
    return missing > 0 && button ? (
      <Pill {...button} type={BUTTON_VARIANTS.COUPON_SECONDARY} onGone={onPillGone} />
    ) : null;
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
