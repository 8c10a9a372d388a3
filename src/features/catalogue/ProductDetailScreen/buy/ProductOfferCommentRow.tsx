import type { ProductRecord } from '../../../../base/records/product';

export const ProductOfferCommentRow = (_: { product: ProductRecord }) => null;
