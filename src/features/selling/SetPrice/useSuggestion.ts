/*
 * Turns the draft into a product filter, requests the price range for it and offers a function
 * that opens a product list. Both use the same `like` object, so a change of the criteria affects
 * the range and the list alike.
 */
import { query } from '~/base/address';
import { openProducts } from '~/navigation/openPage';
import { useAnswer } from '~/blocks/useAnswer';
import { getProductsToPriceSuggestion } from '~/state/product/sellerCreators';
import type { SellDraft } from '~/state/sell/state';
import { tagsOf } from '../shared/TagChooser';
import { useKindLists } from '../shared/useKindLists';

/** The price range of the products on sale that are similar to the draft. Undefined if there are none. */
export function useSuggestion(draft: SellDraft) {
  const kind = draft.selectedSubSubCategory?.id ?? '';
  // Until the lists have loaded there are no tags to compare with, so the material filter is empty
  // at first. The request text changes once chosen materials turn up.
  const tags = useKindLists(kind).answer?.tags ?? [];
  const like = {
    category: draft.selectedCategory?.id,
    sub_category: draft.selectedSubCategory?.id,
    sub_sub_category: kind,
    brand: draft.brand?.id,
    condition: draft.condition,
    tags: tagsOf('MATERIAL', tags).flatMap(({ id }) => (draft.tags.includes(id) ? id : [])),
  };
  const asked = query(Object.fromEntries(Object.entries(like).map(([name, value]) => [`${name}[]`, value])));
  const { answer } = useAnswer(asked, async (text) => {
    const { body: similar } = await getProductsToPriceSuggestion(text);
    // A reply without facets leaves both bounds undefined. The total and both bounds must be
    // truthy, so a bound of 0 also means no suggestion.
    const { min, max } = similar?.facets?.price ?? {};
    return similar?.total && min && max ? { min, max } : undefined;
  });
  return { range: answer, openSimilar: () => openProducts(like) };
}
