import type { CategoryNode, SubCategoryNode } from '~/base/records/catalogue';

/** What she likes: categories, and what belongs to them. */
export type Liked = CategoryNode | SubCategoryNode;

export const isSubCategory = (one: Liked): one is SubCategoryNode => !('sub_categories' in one);
