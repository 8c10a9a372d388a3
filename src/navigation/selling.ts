import type { PartnerRelationRecord } from '../base/records/partner';
import type { ProductRecord } from '../base/records/product';
import type { Open } from './later';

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
        /** In which navigator the page lies. */
        stack?: string;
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
  SetPrice: { zarEduSku?: PartnerRelationRecord | null } | undefined;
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

/** Publishing a product, and what the seller does with it afterwards. */
export type SellingRoutes = PublishingRoutes &
  OwnProductRoutes &
  Open<
    | 'EditProduct'
    | 'EditProductImage'
    | 'EditProductBrand'
    | 'EditProductCondition'
    | 'EditProductSize'
    | 'EditProductDescription'
    | 'EditProductPrice'
    | 'EditProductColor'
    | 'EditProductTags'
    | 'EditProductSku'
    | 'Promotions'
    | 'SchedulePromotion'
    | 'PendingEditionScreen'
  >;
