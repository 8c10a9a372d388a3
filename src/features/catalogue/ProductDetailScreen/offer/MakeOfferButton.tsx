import type { ProductRecord } from '../../../../base/records/product';

export const MakeOfferButton = (_: { product: ProductRecord }) => null;
