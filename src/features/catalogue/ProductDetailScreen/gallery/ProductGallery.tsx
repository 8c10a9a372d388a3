import type { ProductRecord } from '../../../../base/records/product';

export const ProductGallery = (_: { product: ProductRecord }) => null;
