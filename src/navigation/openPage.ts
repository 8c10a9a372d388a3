import {
  BUY_CLOSETS_PARAMS,
  BUY_PRODUCTS_PARAMS,
  type ClosetListingParams,
  type ProductListingParams,
} from '../base/listings';
import { freshKey } from './freshKey';
import { navigate } from './navigation';

// These always open a new page, even from a page of the same kind.
export const openProduct = (productId: number): void =>
  navigate('ProductDetailScreen', { productId, key: freshKey() });
export const openCloset = (userId: number): void =>
  navigate('ClosetDetailScreen', { userId, key: freshKey() });
export const openComments = (productId: number): void =>
  navigate('ProductComments', { productId, key: freshKey() });

/**
 * Opens the list of products with these filters in the navigator of the visible
 * page: the Buy tab, or the one for publishing.
 */
export const openProducts = (filters?: ProductListingParams): void =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...filters });
/** The same, but always in the Buy tab. */
export const openProductsInBuyTab = (filters: ProductListingParams): void =>
  navigate('Comprar', { screen: 'BuyProducts', params: { ...BUY_PRODUCTS_PARAMS, ...filters } });
/** The same, but over the visible page, so that the back arrow leads to that page again. */
export const openProductsOnTop = (filters: ProductListingParams): void =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...filters, goBack: true, key: freshKey() });

/** Opens the list of closets with these filters in the navigator of the visible page. */
export const openClosets = (filters?: ClosetListingParams): void =>
  navigate('BuyClosets', { ...BUY_CLOSETS_PARAMS, ...filters });
