/*
 * Lets the seller choose the main colour from those in the store, and then opens the page for the
 * description. The page itself requests the colours only on `retry`.
 */
import { navigate } from '~/navigation/navigation';
import { getColors } from '~/state/colors/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setColor } from '~/state/sell/creators';
import { ColorPage } from '../shared/ColorPage';
import { step, type StepProps } from '../shared/step';

function ColorSelection({ draft }: StepProps) {
  const dispatch = useAppDispatch();
  // `status` is compared with an action type: without colours, any value but that of a running
  // request counts as failed.
  const { colors, status } = useAppSelector((state) => state.colors);
  return (
    <ColorPage
      title="Elegi el color principal"
      colors={{
        answer: colors.length > 0 ? colors : undefined,
        failed: status !== getColors.requested.type,
        retry: () => void dispatch(getColors()),
      }}
      chosen={draft.color?.id}
      onChoose={(color) => {
        dispatch(setColor(color));
        navigate('WriteDescription');
      }}
    />
  );
}

export default step(ColorSelection, 'selectedSubSubCategory');
