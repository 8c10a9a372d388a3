/*
 * Renders nothing, whatever product it is given.
 */
import type { SelectedProduct } from '../../../state/product/state';

export const CommentsSection = (_: { product: SelectedProduct; near: boolean }) => null;
