/*
 * Turns the filters of a product search into short texts for chips. Filters from the store hold
 * ids, which are looked up in the reference lists, while an alert brings most of its names along.
 * Both ways share the helpers for categories, conditions, closet types and prices, and both remove
 * empty texts as their last step.
 */
import type { Id } from '~/base/address';
import { holdsId, type ProductFilterState } from '~/base/filters';
import { closetTypeLabels } from '~/base/labels/closets';
import { labelOf } from '~/base/labels/labelOf';
import { conditionLabels } from '~/base/labels/products';
import { shippingFilterTypes } from '~/base/labels/shipping';
import type { SavedSearchAlert } from '~/base/records/alert';
import type { CategoryNode } from '~/base/records/catalogue';

type Named = { name: string }[];
const namesOf = (list: Named = []) => list.map(({ name }) => name);

/** One chip for each of the lowest categories, such as "Mujer > Ropa > Jeans". Without any, one for the level above. */
function categoryChips(category?: string, subCategory?: string, leaves: string[] = []): string[] {
  // With "Mujer", "Ropa" and the leaves "Jeans" and "Remeras" there are two chips, "Mujer > Ropa >
  // Jeans" and "Mujer > Ropa > Remeras". Without leaves there is one, "Mujer > Ropa", and without
  // a subcategory just "Mujer".
  const way = [category, subCategory].filter(Boolean);
  if (!category) return [];
  return leaves.length ? leaves.map((leaf) => [...way, leaf].join(' > ')) : [way.join(' > ')];
}
/**
 * A limit that is null, missing or the number 0 gives an empty text, which the callers filter out.
 */
const priceChips = (least?: Id | null, most?: Id | null) => [
  least ? `Mas de $${least}` : '',
  most ? `Menos de $${most}` : '',
];
const conditionChips = (codes: string[] = []) => codes.map((code) => labelOf(conditionLabels, code));
const closetChips = (codes: string[] = []) => codes.map((code) => labelOf(closetTypeLabels, code));

interface ReferenceLists {
  tree: CategoryNode[] | null;
  brands: { id: Id; name: string }[];
  sizes: { id: Id; name: string }[];
  tags: { id: Id; name: string }[];
  colors: { id: Id; name: string }[];
}

/** The texts for the chosen filters. */
export function chipsOfFilters(filters: ProductFilterState, lists: ReferenceLists): string[] {
  // The result has the order of the list, not the order in which the ids were chosen. Ids that the
  // list doesn't have are left out, so a list that hasn't loaded gives no chips instead of an
  // error.
  const chosen = <Item extends { id: Id; name: string }>(list: Item[] | null | undefined, ids?: Id[]) =>
    (list ?? []).filter(({ id }) => holdsId(ids, id));
  // Each level is searched only among the children of the one above. If no category matches, the
  // two lower levels are empty as well.
  const [category] = chosen(lists.tree, [filters.categoryId ?? 'all']);
  // Only the first chosen subcategory is used, even if the filters hold several.
  const [subCategory] = chosen(category?.sub_categories, filters.subCategories?.slice(0, 1));
  const leaves = chosen(subCategory?.sub_sub_categories, filters.subSubCategories);
  return [
    ...categoryChips(category?.name, subCategory?.name, namesOf(leaves)),
    ...namesOf(chosen(lists.brands, filters.brands)),
    ...namesOf(chosen(lists.sizes, filters.sizes)),
    ...namesOf(chosen(lists.tags, filters.tags)),
    ...namesOf(chosen(lists.colors, filters.colors)),
    ...closetChips(filters.closetTypes),
    ...conditionChips(filters.conditions),
    ...priceChips(filters.minPrice, filters.maxPrice),
  ].filter(Boolean);
}

/** The same for the filters of an alert, which has the names in its record. */
export const chipsOfAlert = ({ filters }: SavedSearchAlert): string[] =>
  [
    ...categoryChips(filters.category?.name, filters.sub_category?.name, namesOf(filters.sub_sub_category)),
    ...namesOf(filters.brand),
    ...namesOf(filters.size),
    ...namesOf(filters.closetTypes),
    ...conditionChips(filters.condition),
    ...namesOf(filters.color),
    ...namesOf(filters.tags),
    ...priceChips(filters.minPrice, filters.maxPrice),
    ...closetChips(filters.role),
    ...namesOf(shippingFilterTypes.filter(({ key }) => filters.shipping.includes(key))),
  ].filter(Boolean);
