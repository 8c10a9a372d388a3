/*
 * Lists the third category level, below the chosen sub-category, without the nodes flagged
 * `disabled_sell`. A press stores the node, starts loading its lists and opens the step for the
 * brand.
 */
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { selectSubSubCategory } from '~/state/sell/creators';
import { ChoicePage } from '../shared/ChoicePage';
import { loadKindLists } from '../shared/useKindLists';
import { useSeller } from '../shared/useSeller';
import { step, type StepProps } from '../shared/step';

const notTaken = {
  title: 'Elegí otra categoría',
  message: 'Por ahora no recibimos productos de esta.',
};

function SubSubCategorySelection({ draft }: StepProps<'selectedCategory' | 'selectedSubCategory'>) {
  const { selectedCategory, selectedSubCategory } = draft;
  const dispatch = useAppDispatch();
  const { isShowroom } = useSeller();
  const { show, dialog } = useErrorDialog();
  const nodes = selectedSubCategory.sub_sub_categories;
  return (
    <ChoicePage
      title={`${selectedCategory.name} > ${selectedSubCategory.name}`}
      rows={nodes.filter(({ disabled_sell }) => !disabled_sell)}
      chosen={draft.selectedSubSubCategory?.name}
      onChoose={(node) => {
        // Outside a showroom, a node with no allowed condition only brings up the dialog, and the
        // return keeps it out of the draft. Such nodes stay visible in the list, and a showroom
        // can choose them.
        if (!isShowroom && !node.allowed_product_condition.length) return show(notTaken);
        dispatch(selectSubSubCategory(node));
        // Starts the loading early: the steps for size and tags ask useKindLists for the same id,
        // so the lists may be there when the user arrives.
        dispatch(loadKindLists(node.id));
        navigate('BrandSelection');
      }}
    >
      {dialog}
    </ChoicePage>
  );
}

export default step(SubSubCategorySelection, 'selectedCategory', 'selectedSubCategory');
