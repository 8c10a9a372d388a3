import type { MyProductsTab } from '../base/labels/products';
import type { PromotionOffer } from '../base/labels/promotions';
import type { ProductRecord } from '../base/records/product';

/** Publishing a product, step by step. */
type PublishingRoutes = {
  ImageSelection:
    | {
        /**
         * For an exchange: how many photos the product already has, and its index among the products to send back.
         */
        countImages?: number;
        index?: number;
        /** Set if the page is in the navigator of that name. */
        stack?: 'Sell';
      }
    | undefined;
  ImageEdition: undefined;
  CategorySelection: undefined;
  SubCategorySelection: undefined;
  SubSubCategorySelection: undefined;
  BrandSelection: undefined;
  ConditionSelection: undefined;
  SizeSelection: undefined;
  TagsSelection: undefined;
  ColorSelection: undefined;
  WriteDescription: undefined;
  SetPrice: undefined;
  SetStock: undefined;
  ReviewAndPublish: undefined;
  Finalize: undefined;
};

/** The products that the signed-in user sells. */
type OwnProductRoutes = {
  /**
   * `tab`: the one that opens, by default the one that was open last. "waiting" stands for the one with products that
   * wait for the seller.
   */
  MyProducts: { tab?: MyProductsTab | 'waiting' } | undefined;
  /** `data`: a product whose first offer waits for the seller's answer. */
  Offer: { data: ProductRecord };
};

/** Changing a published product: its page, and one for each of its fields. */
type EditingRoutes = {
  EditProduct: { productId: number };
  EditProductImage: undefined;
  EditProductBrand: undefined;
  EditProductCondition: undefined;
  EditProductSize: undefined;
  EditProductDescription: undefined;
  EditProductPrice: undefined;
  EditProductColor: undefined;
  EditProductTags: undefined;
  EditProductSku: undefined;
  /** Products that still lack their tags or their colour. */
  PendingEditionScreen: undefined;
};

type PromotionRoutes = {
  Promotions: undefined;
  SchedulePromotion: { promotion: PromotionOffer };
};

/** Publishing a product, and what the seller does with it afterwards. */
export type SellingRoutes = PublishingRoutes & OwnProductRoutes & EditingRoutes & PromotionRoutes;
