import type { CategoryNode, SubCategoryNode } from '~/base/records/catalogue';

/** A category or subcategory that the user likes. */
export type Liked = CategoryNode | SubCategoryNode;

export const isSubCategory = (one: Liked): one is SubCategoryNode => !('sub_categories' in one);
