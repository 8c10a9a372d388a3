import type { ProductRecord } from '../../../../base/records/product';

export const ProductPromotionBanner = (_: { product: ProductRecord }) => null;
