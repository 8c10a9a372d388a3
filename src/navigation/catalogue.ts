import type { Id } from '../base/address';
import type { ClosetListingParams, ProductListingParams } from '../base/listings';
import type { CategoryNode, SubCategoryNode } from '../base/records/catalogue';

/** `listing`: the key of the route whose list the filter screen belongs to. */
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
        /** The route that the button "Filtrar" opens. */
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
  /** `shouldRefresh`: the product is loaded again, even if it has just been loaded. */
  ProductDetailScreen: { productId: Id; shouldRefresh?: boolean };
  ProtectedPurchase: undefined;
  ProductPaymentMethods: undefined;
  /** Asks for a postal code and then closes: the product's page shows the cost. */
  ShippingCost: { productId: Id };
  ProductComments: { productId: Id };
  Offers: undefined;
};
