import type { SelectedProduct } from '../../../../state/product/state';

export const SellerSection = (_: { product: SelectedProduct; near: boolean }) => null;
