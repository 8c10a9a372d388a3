import type { ProductRecord } from '~/base/records/product';
import type { Problem } from '../core/failure';
import { action, family } from '../core/family';
import type { MyProductsTab } from './tabs';

/** A product, and the tab in which the seller acted on it. */
interface Place {
  tab: MyProductsTab;
  productId: number;
}
/** `total` is the number of products in the tab to which the product moves, before it moves. */
type Moved = Place & { total: number };
/** A new price, or a new stock. */
export interface NewValue {
  value: number;
}
type Changed = { productId: number; data: NewValue };
/** A page of a tab. `total` is the number of all products in the tab, if it is known. */
export type OwnProductsPage = { products: ProductRecord[]; append: boolean; total?: number };
type Prices = Pick<ProductRecord, 'id' | 'original_price' | 'selling_price' | 'final_price'>;

export const getMyProducts = family<{ payload: OwnProductsPage & { tab: MyProductsTab; search: string } }>()(
  'PROFILE::GET_MY_PRODUCTS_REQUESTED',
  'PROFILE::GET_MY_PRODUCTS_SUCCESSFULL',
  'PROFILE::GET_MY_PRODUCTS_ERRORED',
);
export const getMyOfferProducts = family<{ payload: OwnProductsPage }>()(
  'PROFILE::GET_MY_OFFER_PRODUCTS_REQUESTED',
  'PROFILE::GET_MY_OFFER_PRODUCTS_SUCCESSFULL',
  'PROFILE::GET_MY_OFFER_PRODUCTS_ERRORED',
);

export const deleteProduct = family<{ payload: { productId: number } }>()(
  'PROFILE::DELETE_PRODUCT_REQUESTED',
  'PROFILE::DELETE_PRODUCT_SUCCESSFULL',
  'PROFILE::DELETE_PRODUCT_ERRORED',
);
export const pauseProduct = family<{ payload: Moved }>()(
  'PROFILE::PAUSED_PRODUCT_REQUESTED',
  'PROFILE::PAUSED_PRODUCT_SUCCESSFULL',
  'PROFILE::PAUSED_PRODUCT_ERRORED',
);
export const resumeProduct = family<{ payload: Moved }>()(
  'PROFILE::RESUME_PRODUCT_REQUESTED',
  'PROFILE::RESUME_PRODUCT_SUCCESSFULL',
  'PROFILE::RESUME_PRODUCT_ERRORED',
);
export const changePrice = family<{ payload: Changed }, { payload: Problem }>()(
  'PROFILE::CHANGE_PRICE_PRODUCT_REQUESTED',
  'PROFILE::CHANGE_PRICE_PRODUCT_SUCCESSFULL',
  'PROFILE::CHANGE_PRICE_PRODUCT_ERRORED',
);
export const changeStock = family<{ payload: Changed }, { payload: Problem }>()(
  'PROFILE::CHANGE_STOCK_PRODUCT_REQUESTED',
  'PROFILE::CHANGE_STOCK_PRODUCT_SUCCESSFULL',
  'PROFILE::CHANGE_STOCK_PRODUCT_ERRORED',
);
/** A sold product, and the new listing made from it. */
export const republishProduct = family<{ payload: { productId: number; product: ProductRecord } }>()(
  'PROFILE::REPUBLISH_PRODUCT_REQUESTED',
  'PROFILE::REPUBLISH_PRODUCT_SUCCESSFULL',
  'PROFILE::REPUBLISH_PRODUCT_ERRORED',
);

// The seller's answers to the best offer for a product.
/** `since` is when the agreed price became valid. */
interface Agreed {
  productId: number;
  since: string;
}
export const acceptOffer = family<{ payload: Agreed }>()(
  'PROFILE::ACCEPT_OFFER_REQUESTED',
  'PROFILE::ACCEPT_OFFER_SUCCESSFULL',
  'PROFILE::ACCEPT_OFFER_ERRORED',
);
export const rejectOffer = family<{ payload: { productId: number } }>()(
  'PROFILE::REJECT_OFFER_REQUESTED',
  'PROFILE::REJECT_OFFER_SUCCESSFULL',
  'PROFILE::REJECT_OFFER_ERRORED',
);
export const counterOffer = family<{ payload: Agreed & NewValue }>()(
  'PROFILE::COUNTEROFFER_REQUESTED',
  'PROFILE::COUNTEROFFER_SUCCESSFULL',
  'PROFILE::COUNTEROFFER_ERRORED',
);

/** The result of changing the prices of several products at once. */
export interface MassiveResults {
  successful: Prices[];
  failed: unknown[];
}
export interface MassiveChange {
  products: number[];
  percentage: number;
}
/**
 * `sent` is the change that has these results. It may be an earlier one that was still running. It is undefined if
 * nothing was sent, because an earlier try had been carried out after all.
 */
export const changeMassiveProductPrice = family<MassiveResults & { sent?: MassiveChange }>()(
  'PROFILE::MASSIVE_PRICE_UPDATE_REQUESTED',
  'PROFILE::MASSIVE_PRICE_UPDATE_SUCCESSFUL',
  'PROFILE::MASSIVE_PRICE_UPDATE_ERRORED',
);

/** A product was published. */
export const appendProduct = action<{ payload: { tab: MyProductsTab; newProduct: ProductRecord } }>()(
  'PROFILE::APPEND_PRODUCT',
);
/** A product was edited. */
export const updateProduct = action<{ payload: { data: ProductRecord } }>()('PROFILE::UPDATE_PRODUCT');
export const resetOwnProducts = action()('PROFILE::RESET_PRODUCTS');
export const setStateActiveTab = action<{ payload: { tab: MyProductsTab } }>()('PROFILE::SET_ACTIVE_TAB');
