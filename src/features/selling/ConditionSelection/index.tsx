/*
 * Lets the seller choose the condition from those that the kind of product allows, saves its code
 * in the store and opens the page for the size. A showroom gets a single row, for new products
 * with a tag.
 */
import { conditionLabels, type ProductCondition } from '~/base/labels/products';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { selectCondition } from '~/state/sell/creators';
import { ChoicePage } from '../shared/ChoicePage';
import { step, type StepProps } from '../shared/step';
import { useSeller } from '../shared/useSeller';
import { tips } from './tips';

const conditions = Object.entries(conditionLabels).map(([code, name]) => ({
  code: code as ProductCondition,
  name,
}));

function ConditionSelection({ draft }: StepProps<'selectedSubSubCategory'>) {
  const dispatch = useAppDispatch();
  const { isShowroom } = useSeller();
  // This list only filters: the rows keep the order of `conditionLabels`. If the kind has no list,
  // no row is left.
  const allowed = isShowroom
    ? ['CONDITION_NEW_WITH_TAG']
    : draft.selectedSubSubCategory.allowed_product_condition;
  return (
    <ChoicePage
      title="Cuál es el estado?"
      tips={tips}
      rows={conditions.filter(({ code }) => allowed?.includes(code))}
      chosen={draft.condition ? conditionLabels[draft.condition] : undefined}
      onChoose={({ code }) => {
        dispatch(selectCondition(code));
        navigate('SizeSelection');
      }}
    />
  );
}

export default step(ConditionSelection, 'selectedSubSubCategory');
