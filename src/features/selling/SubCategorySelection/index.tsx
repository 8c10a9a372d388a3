/*
 * Lists the sub-categories of the chosen category under its name, without those flagged
 * `disabled_sell`. A press stores the node and opens the next level.
 */
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { selectSubCategory } from '~/state/sell/creators';
import { ChoicePage } from '../shared/ChoicePage';
import { step, type StepProps } from '../shared/step';

function SubCategorySelection({ draft }: StepProps<'selectedCategory'>) {
  const dispatch = useAppDispatch();
  const { name: title, sub_categories: nodes } = draft.selectedCategory;
  return (
    <ChoicePage
      title={title}
      rows={nodes.filter(({ disabled_sell }) => !disabled_sell)}
      chosen={draft.selectedSubCategory?.name}
      onChoose={(node) => {
        // Comes before the navigation because the next page reads the sub-category from the draft
        // without a check.
        dispatch(selectSubCategory(node));
        navigate('SubSubCategorySelection');
      }}
    />
  );
}

export default step(SubCategorySelection, 'selectedCategory');
