import type { ProductRecord } from '../../../../base/records/product';

export const ProductTagChips = (_: { product: ProductRecord }) => null;
