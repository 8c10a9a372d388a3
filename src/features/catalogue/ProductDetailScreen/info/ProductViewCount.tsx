import type { ProductRecord } from '../../../../base/records/product';

export const ProductViewCount = (_: { product: ProductRecord }) => null;
