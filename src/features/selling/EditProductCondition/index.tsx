/*
 * Lists the conditions that suit the product's category, and hands the code of the chosen one to
 * `change`. The category tree comes from the store; when the store has none, `useAnswer` gets a
 * request for it.
 */
import { conditionLabels, type ProductCondition } from '~/base/labels/products';
import type { CategoryNode } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer } from '~/blocks/useAnswer';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { ChoicePage } from '../shared/ChoicePage';
import { editor, type EditorProps } from '../shared/editor';

const all = Object.keys(conditionLabels) as ProductCondition[];

/** The conditions that the product's category allows, or all conditions if the category no longer exists. */
function allowedFor({ sub_sub_category: kind }: ProductRecord, tree: CategoryNode[]): ProductCondition[] {
  // The product names its categories from the innermost outwards, but the tree is nested the other
  // way, so the search starts with the outermost id. A level that isn't found makes `node`
  // undefined.
  const { sub_category: parent } = kind;
  const node = tree
    .find(({ id }) => id === parent.category.id)
    ?.sub_categories.find(({ id }) => id === parent.id)
    ?.sub_sub_categories.find(({ id }) => id === kind.id);
  return node?.allowed_product_condition ?? all;
}

function EditProductCondition({ product, change }: EditorProps) {
  const dispatch = useAppDispatch();
  const tree = useAppSelector(({ category }) => category.categoryStruct) ?? [];
  // An empty tree counts as not loaded. Without this check `allowedFor` would find no node in it,
  // and the page would offer all conditions.
  const isThere = tree.length > 0;
  const load = useAnswer(isThere ? undefined : 'tree', () => dispatch(retrieveCategories()));
  const rows = allowedFor(product, tree).map((code) => ({ code, name: conditionLabels[code] }));
  return (
    <ChoicePage
      title="Editar estado"
      rows={isThere ? rows : undefined}
      failed={!load.loading}
      retry={load.retry}
      onChoose={({ code }) => change({ condition: code })}
    />
  );
}

export default editor(EditProductCondition);
