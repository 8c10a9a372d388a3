import type { ProductCondition } from '~/base/labels/products';
import type {
  BrandRecord,
  CategoryNode,
  ColorRecord,
  SizeRecord,
  SubCategoryNode,
  SubSubCategoryNode,
} from '~/base/records/catalogue';
import type { RelationSummary } from '~/base/records/partner';
import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '../auth/accountCreators';
import { incrementCounter } from '../auth/accountFamilies';
import { record } from '../core/body';
import type { Answer } from '../core/client';
import { creator } from '../core/request';
import { publishForm, type Listing } from '../product/forms';
import { productService } from '../product/service';
import { appendProduct } from '../profile/ownProductCreators';
import type { AppState } from '../store';
import * as f from './families';
import { findPublished } from './findPublished';
import { sellPhoto, type AnyPhoto } from './photo';
import { emptyDraft, type SellDraft } from './state';

let keys = 0;
/** Starts a new draft with these photos. Without photos the draft is empty. */
export const selectImagesForSelling = (photos: AnyPhoto[] = []) =>
  f.selectImages({ images: photos.map(sellPhoto), key: ++keys });
/** Replaces the photos of the present draft after the seller has sorted or cropped them. */
export const changeImages = (photos: AnyPhoto[]) => f.selectImages({ images: photos.map(sellPhoto) });
export const resumeFailed = (key?: number) => f.resumeFailed({ key });
export const selectCategory = (category: CategoryNode) => f.selectCategory({ category });
export const selectSubCategory = (subcat: SubCategoryNode) => f.selectSubCategory({ subcat });
export const selectSubSubCategory = (subsubcat: SubSubCategoryNode) => f.selectSubSubCategory({ subsubcat });
export const selectBrand = (brand: BrandRecord) => f.selectBrand({ brand });
export const selectSize = (size: SizeRecord) => f.selectSize({ size });
export const selectCondition = (condition: ProductCondition) => f.selectCondition({ condition });
export const setDescription = (description: string) => f.setDescription({ description });
export const setPrices = (original: string, selling: string) => f.setPrices({ original, selling });
export const setStock = (stock: number | null) => f.setStock({ stock });
export const setSku = (sku: string | null) => f.setSku({ sku });
export const setPartnerRelation = (partnerRelation: RelationSummary | null) =>
  f.setPartnerRelation({ partnerRelation });
export const setTags = (tags: number[]) => f.setTags({ tags });
export const setColor = (color: ColorRecord) => f.setColor({ color });

/** Whether the present draft is being uploaded. */
export const isPublishing = ({ sell }: Pick<AppState, 'sell'>): boolean => sell.uploading.includes(sell.key);

/** Whether a product that the seller has sent isn't published yet: it is being uploaded, or that has failed. */
export const isUnpublished = ({ sell }: AppState): boolean => sell.uploading.length + sell.failed.length > 0;

const listingOf = (draft: SellDraft) =>
  ({
    description: draft.description,
    condition: draft.condition,
    originalPrice: draft.originalPrice,
    sellingPrice: draft.sellingPrice,
    stock: draft.stock || 1,
    sku: draft.sku || null,
    subSubCategory: draft.selectedSubSubCategory?.id ?? null,
    brand: draft.brand?.id,
    size: draft.size?.id,
    tags: draft.tags,
    color: draft.color?.id ?? null,
    images: draft.images,
    partnerRelation: draft.partnerRelation,
  }) as Listing;

/** Everything that is sent of a draft, as one text. */
const textOf = (draft: SellDraft) => JSON.stringify(publishForm(listingOf(draft)));

interface Published extends ProductRecord {
  /** The draft as it was sent, if its response was lost. The seller may have changed it before her next try. */
  madeFrom?: SellDraft;
}

/**
 * Publishes the draft. `of` has only the key of the draft, so that a second try can't publish the same product twice,
 * even if the seller has changed something in between.
 */
export const publish = creator(f.publish, () => {
  let sent = emptyDraft;
  return {
    call: (): Promise<Answer<Published>> => productService.postProduct(listingOf(sent)),
    deed: ({ getState }) => {
      const { auth, sell } = getState();
      const { uploading, failed, published, lastEnd, ...draft } = sell;
      sent = draft;
      return {
        of: `${f.publish.done.type} ${draft.key}`,
        find: async () => {
          const product = await findPublished(draft, auth.statsPrivate?.COUNTERS_GROUP_PRODUCTS, (id) =>
            getState().sell.published.includes(id),
          );
          return product && { ...product, madeFrom: draft };
        },
      };
    },
    expect: 'any',
    signOut: 'afterwards',
    done: (body, { sell }) => {
      const { madeFrom = sent, ...product } = record(body, 'id', 'size', 'brand', 'offers');
      // She may also have changed it during the upload.
      const lacksChanges = sell.key === sent.key && textOf(sell) !== textOf(madeFrom);
      return { sent, publishedId: product.id, product, lacksChanges };
    },
    errored: ({ status, data }) => ({ sent, error: { status, data } }),
    after: (dispatch, { product }, { auth }) => {
      const tab = auth.roles.includes('ROLE_PREMIUM') ? 'sellingProducts' : 'pendingProducts';
      dispatch(appendProduct(tab, product));
      void dispatch(getProductsTotal());
      dispatch(incrementCounter());
    },
  };
});
