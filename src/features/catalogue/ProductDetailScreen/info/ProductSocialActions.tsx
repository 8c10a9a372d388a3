import type { ProductRecord } from '../../../../base/records/product';

export const ProductSocialActions = (_: { product: ProductRecord }) => null;
