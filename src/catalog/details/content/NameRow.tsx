import { use } from 'react';
import { View } from 'react-native';
import { useSetDefaultAccessibilityFocusRef } from '../../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { TextButton } from '../../../components/buttons/TextButton';
import { Heading } from '../../../components/text/Heading';
import { cls } from '../../../components/theme/classes';
import type { ProductRecord } from '../../../products/ProductRecord';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { openSearchToBrand } from '../../openSearch';
import { VariationsContext } from '../../variations/VariationsContext';
import { FavoriteButton } from './FavoriteButton';

/** Brand, name and heart. A screen reader begins the page at the name. */
export function NameRow({ product }: { product: ProductRecord }) {
  const { variantName } = use(VariationsContext);
  const name = useSetDefaultAccessibilityFocusRef(100);
  const brand = product.brandName;
  return (
    <View style={cls('flx-row aifs')}>
      <View style={cls('flx-i mr3')}>
        {!!brand && (
          <TextButton
            text={brand}
            type="primary"
            accessibilityLabel={format(TEXT.VIEW_PRODUCT_DETAIL_BRAND, brand)}
            textProps={{ style: cls('f_bt1') }}
            onPress={() => openSearchToBrand({ brand })}
            style={cls('asfs max-wp100 mb1')}
          />
        )}
        <Heading ref={name} level={1} style={cls('f_ft1')}>
          {variantName || product.name}
        </Heading>
      </View>
      <FavoriteButton product={product} />
    </View>
  );
}
