import type { PromotionOffer } from '../base/labels/promotions';
import type { RelationSummary } from '../base/records/partner';
import type { ProductRecord } from '../base/records/product';

/** Where a node stands among all of its level, hidden ones included. */
interface CategoryPlace {
  categoryIndex: number;
}
interface SubCategoryPlace extends CategoryPlace {
  subCategoryIndex: number;
}
interface SubSubCategoryPlace extends SubCategoryPlace {
  subSubCategoryIndex: number;
}

/** Publishing a product, step by step. */
type PublishingRoutes = {
  ImageSelection:
    | {
        /** For an exchange: how many photos the product has already, and its place among those that go back. */
        countImages?: number;
        index?: number;
        /** It lies in the navigator of that name. */
        stack?: 'Sell';
      }
    | undefined;
  ImageEdition: undefined;
  CategorySelection: undefined;
  /** The title names the levels above: "Mujer > Ropa". */
  SubCategorySelection: CategoryPlace & { title: string };
  SubSubCategorySelection: SubCategoryPlace & { title: string };
  BrandSelection: SubSubCategoryPlace;
  ConditionSelection: SubSubCategoryPlace;
  SizeSelection: SubSubCategoryPlace;
  TagsSelection: undefined;
  ColorSelection: undefined;
  WriteDescription: undefined;
  /** `zarEduSku`: whose garment it is, when a supplier handed it over. */
  SetPrice: { zarEduSku?: RelationSummary | null } | undefined;
  SetStock: undefined;
  ReviewAndPublish: undefined;
  Finalize: undefined;
};

/** The products that the signed-in user sells. */
type OwnProductRoutes = {
  MyProducts: undefined;
  /** Its first offer waits for the seller's answer. */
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
