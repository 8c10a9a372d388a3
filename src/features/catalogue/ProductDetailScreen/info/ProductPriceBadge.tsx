import type { ProductRecord } from '../../../../base/records/product';

export const ProductPriceBadge = (_: { product: ProductRecord }) => null;
