import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { isAtLimit, isOutOfStockNow } from '../../products/availability';
import { hasCustomLabel } from '../../products/productKinds';
import { sizeDescriptor, sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';
import { ProductPrice } from '../ProductPrice';
import { CardText } from './CardFrame';
import { LowStockOrLimit } from './LowStockOrLimit';

interface RowTextProps {
  product: ProductRecord;
  isHealthyChoiceCustomer?: boolean;
  /** The line about a deal. */
  indicator: ReactNode;
}

/** All that stands beside a row's picture. */
export function RowText({ product, isHealthyChoiceCustomer, indicator }: RowTextProps) {
  if (product.isCustomProduct)
    return (
      <CardText style={cls('flx-i')}>
        <Text style={cls('f_c2 GREY_9')}>{TEXT.VIEW_SPECIAL_REQUEST_HEADER_TEXT}</Text>
        <Text numberOfLines={3} style={cls('f_b2 GREY_9')}>
          {product.name}
        </Text>
      </CardText>
    );

  const isGone = isOutOfStockNow(product);
  const fade = isGone && cls('o-60');
  return (
    <View pointerEvents="box-none" style={cls('flx-i')}>
      <CardText>
        <ProductPrice product={product} size={sizeLabel(product).replace(/\bper /, '/ ')} />
        {hasCustomLabel(product) && (
          <Text style={[cls('f_b3 GREY_6'), fade]}>{sizeDescriptor(product)}</Text>
        )}
        <Text numberOfLines={2} style={[cls('f_b2 GREY_9'), fade]}>
          {product.name}
        </Text>
        {isHealthyChoiceCustomer && !product.is_healthy_choice && (
          <Text style={cls('asfs mt1 ph2 pv1 br1 ovh f_bt3 bg-GREY_1 GREY_6')}>
            {TEXT.HEALTHY_CHOICE_INELIGIBLE}
          </Text>
        )}
        <LowStockOrLimit
          product={product}
          displayPurchaseLimit={isAtLimit(product)}
          displayOutOfStock={isGone}
        />
      </CardText>
      {indicator}
    </View>
  );
}
