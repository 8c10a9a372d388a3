/*
 * Renders the selling step in which the user picks one of the sizes that belong to the chosen
 * sub-sub-category. Until an answer is there, ChoicePage gets undefined rows, along with the
 * failure flag and the retry function. A press stores the size and opens the step for tags.
 */
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { selectSize } from '~/state/sell/creators';
import { ChoicePage } from '../shared/ChoicePage';
import { step, type StepProps } from '../shared/step';
import type { Tip } from '../shared/TipsSheet';
import { useKindLists } from '../shared/useKindLists';

const tips: Tip[] = [
  { title: 'Selecioná el talle de tu producto', isHeading: true },
  {
    text:
      'En el caso que no lo encuentres, colocá el equivalente al mismo. ' +
      'Podés aclarar en la descripción el talle de la etiqueta real.\n' +
      'Por ejemplo, si tu remera es 38, elegí el talle S.',
  },
];

/**
 * The type argument is what lets the id be read without a null check. The export names the same
 * field for `step`, so the two have to change together.
 */
function SizeSelection({ draft }: StepProps<'selectedSubSubCategory'>) {
  const dispatch = useAppDispatch();
  const { answer, failed, retry } = useKindLists(draft.selectedSubSubCategory.id);
  return (
    <ChoicePage
      title="Cuál es el talle?"
      tips={tips}
      rows={answer?.sizes}
      chosen={draft.size?.name}
      failed={failed}
      retry={retry}
      onChoose={(size) => {
        dispatch(selectSize(size));
        navigate('TagsSelection');
      }}
    />
  );
}

export default step(SizeSelection, 'selectedSubSubCategory');
