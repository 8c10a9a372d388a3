import type { ProductRecord } from '../../../../base/records/product';

export const ProductDescription = (_: { product: ProductRecord }) => null;
