import type { Id } from '../base/address';
import type { ClosetListingParams, ProductListingParams } from '../base/listings';
import type { CategoryNode, SubCategoryNode } from '../base/records/catalogue';

/** A filter screen is told whose filters it changes: the key of the listing's route. */
type FilterParams = { listing?: string } | undefined;

/** The pages of the Buy tab. */
export type BuyRoutes = {
  BuyScreen: undefined;
  SubCategories: { category: CategoryNode };
  SubSubCategories: { subCategory: SubCategoryNode; categoryId: Id; categoryName: string };
  BuyClosets: ClosetListingParams | undefined;
  ClosetFilterBy: FilterParams;
  BuyProducts:
    | (ProductListingParams & {
        /** Which route "Filtrar" opens. */
        filterScreen?: 'ProductFilterBy' | 'ProductFilterByBuy';
      })
    | undefined;
  ProductFilterBy: FilterParams;
};

export type ListingRoutes = BuyRoutes & {
  ProductFilterByBuy: FilterParams;
  Favourites: ProductListingParams | undefined;
  FavoritesFilterBy: FilterParams;
  AlertClothes: undefined;
};

/** A product and what belongs to it. */
export type ProductRoutes = {
  /** `shouldRefresh`: it is read again, however fresh it is. */
  ProductDetailScreen: { productId: Id; shouldRefresh?: boolean };
  ProtectedPurchase: undefined;
  ProductPaymentMethods: undefined;
  /** The product is held already: its page shows the answer. */
  ShippingCost: { productId: Id };
  ProductComments: { productId: Id };
  Offers: undefined;
};
