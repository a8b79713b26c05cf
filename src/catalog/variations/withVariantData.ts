import type { ProductRecord } from '../../products/ProductRecord';

type Variant = Partial<Pick<ProductRecord, 'id' | 'name' | 'imageAssets' | 'image'>>;

/** A copy of the product that stands for one of its variations. */
export function withVariantData(product: ProductRecord, variant: Variant = {}): ProductRecord {
  const id = variant.id ?? product.id;
  return {
    ...product,
    id,
    key: id ?? product.key,
    name: variant.name ?? product.name,
    imageAssets: variant.imageAssets ?? product.imageAssets,
    image: variant.image ?? product.image,
  };
}
