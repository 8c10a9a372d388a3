/*
 * Shows the sub-categories among a user's stored interests, each with its parent category. The
 * record has only ids, so the category tree is loaded if there is at least one, and `pathOf` looks
 * each of them up in it.
 */
import { storedIds } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import type { CategoryNode } from '~/base/records/catalogue';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { Names, AboutPanel } from './AboutPanel';

/** The names of a category and its sub-category, as "Mujer > Ropa". */
function pathOf(tree: readonly CategoryNode[], subCategory: string): string | undefined {
  for (const { name, sub_categories } of tree) {
    // With a category "Mujer" that has the sub-category 12, "Ropa", the text '12' gives "Mujer >
    // Ropa". The first match ends the search.
    const found = sub_categories.find(({ id }) => String(id) === subCategory);
    if (found) return `${name} > ${found.name}`;
  }
  return undefined;
}

interface InterestCategoriesPanelProps {
  closet: UserRecord;
  onEdit?: () => unknown;
}

export function InterestCategoriesPanel({ closet, onEdit }: InterestCategoriesPanelProps) {
  const chosen = storedIds(closet.user_profiles ?? [], 'SubCategory');
  const { answer: tree = [], loading } = useAnswer(chosen.length > 0 || undefined, profileOptions.categories);
  // An id that isn't in the tree gives undefined, which `?? []` turns into no chip. While the tree
  // is loading that goes for every id, so the text for an empty list is blank until then.
  const names = chosen.flatMap((id) => pathOf(tree, id) ?? []);
  return (
    <AboutPanel title="Mis categorías de interés:" onEdit={onEdit}>
      <Names names={names} none={loading ? '' : 'Sin categorías de interés'} />
    </AboutPanel>
  );
}
