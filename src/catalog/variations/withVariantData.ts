import type { ProductRecord } from '../../products/ProductRecord';
import { pieceSize } from '../../products/quantities';

type Variant = Partial<
  Pick<ProductRecord, 'id' | 'name' | 'imageAssets' | 'image' | 'size' | 'price' | 'salePrice'>
>;

/** A copy of the product that stands for one of its variations. */
export function withVariantData(product: ProductRecord, variant: Variant = {}): ProductRecord {
  const id = variant.id ?? product.id;
  return {
    ...product,
    ...(variant.price && ownPrices(product, variant.price, variant.salePrice)),
    id,
    key: id ?? product.key,
    name: variant.name ?? product.name,
    size: variant.size || product.size,
    imageAssets: variant.imageAssets ?? product.imageAssets,
    image: variant.image ?? product.image,
  };
}

/** One colour may be on sale, and another not. */
function ownPrices(product: ProductRecord, price: number, salePrice = 0) {
  const onSale = salePrice > 0;
  const unit = pieceSize(product) || 1;
  const unitPrices = { unitPrice: price * unit, unitSalePrice: salePrice * unit };
  return { price, salePrice, ...unitPrices, onSale, bogo: onSale && product.bogo };
}
