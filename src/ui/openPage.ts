import { BUY_PRODUCTS_PARAMS, type ProductListingParams } from '../base/listings';
import { freshKey } from '../navigation/freshKey';
import { navigate } from '../navigation/navigation';

// Each opens a page of its own, also from a page of the same kind.
export const openProduct = (productId: number): void =>
  navigate('ProductDetailScreen', { productId, key: freshKey() });
export const openCloset = (userId: number): void =>
  navigate('ClosetDetailScreen', { userId, key: freshKey() });
export const openComments = (productId: number): void =>
  navigate('ProductComments', { productId, key: freshKey() });

/** The Buy tab, with the products that these filters leave. */
export const openShop = (filters: ProductListingParams): void =>
  navigate('Comprar', { screen: 'BuyProducts', params: { ...BUY_PRODUCTS_PARAMS, ...filters } });
/** The same over the page in view: a step back leads there again. */
export const openProductList = (filters: ProductListingParams): void =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...filters, goBack: true, key: freshKey() });
