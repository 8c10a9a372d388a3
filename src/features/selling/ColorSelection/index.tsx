import { navigate } from '~/navigation/navigation';
import { getColors } from '~/state/colors/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setColor } from '~/state/sell/creators';
import { ColorPage } from '../shared/ColorPage';
import { step } from '../shared/step';

function ColorSelection() {
  const dispatch = useAppDispatch();
  const { colors, status } = useAppSelector((state) => state.colors);
  return (
    <ColorPage
      title="Elegi el color principal"
      colors={{
        answer: colors.length > 0 ? colors : undefined,
        failed: status !== getColors.requested.type,
        retry: () => void dispatch(getColors()),
      }}
      onChoose={(color) => {
        dispatch(setColor(color));
        navigate('WriteDescription');
      }}
    />
  );
}

export default step(ColorSelection, 'selectedSubSubCategory');
