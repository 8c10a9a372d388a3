/*
 * Lets the seller choose the top category of her product. The rows come from the tree in the
 * store, so a tree that is already there can be shown while it is requested again.
 */
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { selectCategory } from '~/state/sell/creators';
import { ChoicePage } from '../shared/ChoicePage';
import { step, type StepProps } from '../shared/step';

function CategorySelection({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const tree = useAppSelector(({ category }) => category.categoryStruct) ?? [];
  // Only the state of the request is used here. The tree itself reaches the page through the
  // selector above.
  const { loading, retry } = useAnswer('tree', () => dispatch(retrieveCategories()));
  return (
    <ChoicePage
      title="Qué categoría es?"
      rows={tree.length > 0 ? tree : undefined}
      chosen={draft.selectedCategory?.name}
      failed={!loading}
      retry={retry}
      onChoose={(category) => {
        dispatch(selectCategory(category));
        navigate('SubCategorySelection');
      }}
    />
  );
}

export default step(CategorySelection, 'images');
