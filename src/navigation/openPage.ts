import {
  BUY_CLOSETS_PARAMS,
  BUY_PRODUCTS_PARAMS,
  type ClosetListingParams,
  type ProductListingParams,
} from '../base/listings';
import { freshKey } from './freshKey';
import { navigate } from './navigation';

// Each opens a page of its own, also from a page of the same kind.
export const openProduct = (productId: number): void =>
  navigate('ProductDetailScreen', { productId, key: freshKey() });
export const openCloset = (userId: number): void =>
  navigate('ClosetDetailScreen', { userId, key: freshKey() });
export const openComments = (productId: number): void =>
  navigate('ProductComments', { productId, key: freshKey() });

/** The products that these filters leave, where the page in view is: in the Buy tab, or beside a publication. */
export const openProducts = (filters?: ProductListingParams): void =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...filters });
/** The same, from anywhere, in the Buy tab. */
export const openProductsInBuyTab = (filters: ProductListingParams): void =>
  navigate('Comprar', { screen: 'BuyProducts', params: { ...BUY_PRODUCTS_PARAMS, ...filters } });
/** The same over the page in view: a step back leads there again. */
export const openProductsOnTop = (filters: ProductListingParams): void =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...filters, goBack: true, key: freshKey() });

/** The closets that these filters leave, where the page in view is. */
export const openClosets = (filters?: ClosetListingParams): void =>
  navigate('BuyClosets', { ...BUY_CLOSETS_PARAMS, ...filters });
