import type { ProductRecord } from '../../../../base/records/product';

export const ProductBuyFooter = (_: { product: ProductRecord }) => null;
