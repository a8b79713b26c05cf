import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { HAS_NAMED_ACTIONS } from '../../components/accessibility/HAS_NAMED_ACTIONS';
import { cls } from '../../components/theme/classes';
import { CardSurface, type CardSurfaceProps } from './CardSurface';
import { ProductContext } from './quick-add/ProductContext';

interface CardFrameProps extends CardSurfaceProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What tile, row and bundle line share: one button with the product's spoken label behind the content, the
 * product for analytics and its line for `QuickAdd`. Inside, what is only read lies in a `CardText`, and
 * every box around a control has `pointerEvents="box-none"`: all other presses must reach the button.
 */
export function CardFrame({ style, children, ...surface }: CardFrameProps) {
  const { line, coupon } = surface;
  return (
    <ProductAnalytics product={line.product} coupon={coupon}>
      <ProductContext value={line}>
        <View style={style}>
          <CardSurface {...surface} />
          <View aria-hidden={HAS_NAMED_ACTIONS} pointerEvents="box-none">
            {children}
          </View>
        </View>
      </ProductContext>
    </ProductAnalytics>
  );
}

/** A part of a card that its label speaks for, and that lets presses through. */
export const CardText = ({ isFaded, style, ...props }: ViewProps & { isFaded?: boolean }) => (
  <View aria-hidden pointerEvents="none" {...props} style={[isFaded && cls('o-60'), style]} />
);
