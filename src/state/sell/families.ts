import type { ProductRecord } from '~/base/records/product';
import type { Failure } from '../core/client';
import { action, family } from '../core/family';
import type { SellPhoto } from './photo';
import type { Attempt, SellDraft } from './state';

/**
 * The draft that was sent is in each action. When the upload ends, the store may already have the draft of another
 * product.
 */
export const publish = family<
  { sent: SellDraft; publishedId: number; product: ProductRecord; lacksChanges: boolean },
  { attempt: Attempt; error: Failure }
>()('SELL_PUBLISH_REQUESTED', 'SELL_PUBLISH_SUCCESSFULL', 'SELL_PUBLISH_ERRORED');

/** With a `key` the photos start a new draft. */
export const selectImages = action<{ images: SellPhoto[]; key?: number }>()('SELL_IMAGES_SELECTED');
/** Makes a draft whose upload has failed the present one. Without a `key` it is the one that has waited longest. */
export const resumeFailed = action<{ key?: number }>()('SELL_FAILED_RESUMED');
export const dropFailed = action<{ key: number }>()('SELL_FAILED_DROPPED');
export const selectCategory = action<{ category: SellDraft['selectedCategory'] }>()('SELL_CATEGORY_SELECT');
export const selectSubCategory = action<{ subcat: SellDraft['selectedSubCategory'] }>()(
  'SELL_SUBCATEGORY_SELECT',
);
export const selectSubSubCategory = action<{ subsubcat: SellDraft['selectedSubSubCategory'] }>()(
  'SELL_SUBSUBCATEGORY_SELECT',
);
export const selectBrand = action<Pick<SellDraft, 'brand'>>()('SELL_BRAND_SELECT');
export const selectSize = action<Pick<SellDraft, 'size'>>()('SELL_SIZE_SELECT');
export const selectCondition = action<Pick<SellDraft, 'condition'>>()('SELL_CONDITION_SELECT');
export const setDescription = action<Pick<SellDraft, 'description'>>()('SELL_DESCRIPTION_SET');
export const setPrices = action<{ original: string; selling: string }>()('SELL_PRICES_SET');
export const setStock = action<Pick<SellDraft, 'stock'>>()('SELL_STOCK_SET');
export const setSku = action<Pick<SellDraft, 'sku'>>()('SELL_SKU_SET');
export const setPartnerRelation = action<Pick<SellDraft, 'partnerRelation'>>()('SELL_PARTNER_RELATION_SET');
export const setTags = action<Pick<SellDraft, 'tags'>>()('SELL_TAGS_SET');
export const setColor = action<Pick<SellDraft, 'color'>>()('SELL_COLOR_SET');
