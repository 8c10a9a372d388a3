import type { ProductRecord } from '../../../../base/records/product';

export const ProductPriceBlock = (_: { product: ProductRecord }) => null;
